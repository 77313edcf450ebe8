import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {Opener} from '@/components/common/form-section/opener'
import type {RowOwner} from '@/components/common/form-section/opener'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useSheet} from '@/hooks/use-sheet'

export interface CarrierQuery {
  /** The `ORDER_TYPE` for which it works. */
  roleCategory: string | undefined
  // Whose accounts: the `listId` of a carrier, or the parcel for which the store's rules choose one.
  listId?: number | undefined
  allotOrderId?: number
}

/** A carrier, or one of its accounts. */
export interface Choice {
  id: number
  name: string
  /** Orders name a carrier by `id`, but its accounts are asked for by this. */
  listId?: number
}

export interface CarrierPickerProps extends RowOwner {
  load: (query: CarrierQuery) => Promise<Choice[]>
  query: CarrierQuery
  /** Of the sheet. */
  title: string
  /** Why there is nothing to choose from. */
  emptyText: string
  value?: Choice | null
  onChange?: (chosen: Choice) => void
}

/** A form's control. The form holds what was chosen, with its name. */
export function CarrierPicker({load, query, title, emptyText, value, onChange, ...names}: CarrierPickerProps) {
  const answer = useAnswer(load, query, {once: true, exact: true})
  const {key, open, ...sheet} = useSheet()
  const choose = (chosen: Choice) => {
    sheet.onClose()
    if (chosen.id !== value?.id) onChange?.(chosen)
  }
  return (
    <>
      <Opener {...names} chosen={value ? [value.name] : []} onPress={open} />
      {key > 0 && (
        <BottomSheet key={key} {...sheet} title={title}>
          <Answered answer={answer} size="small" empty={<NoData size="small" text={emptyText} />}>
            {(choices) => (
              <Choices
                question={title}
                choices={choices.map((one) => ({value: one.id, label: one.name}))}
                chosen={value?.id}
                onChoose={(id) => choose(choices.find((one) => one.id === id)!)}
              />
            )}
          </Answered>
        </BottomSheet>
      )}
    </>
  )
}
