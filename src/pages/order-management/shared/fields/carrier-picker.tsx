import type {Id} from '@/api/types'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {Opener} from '@/components/common/form-section/opener'
import type {RowOwner} from '@/components/common/form-section/opener'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useSheet} from '@/hooks/use-sheet'

export interface CarrierQuery {
  /** The `ORDER_TYPE` that the carrier works for. */
  roleCategory: string | undefined
  // Accounts belong to a carrier's `listId`, or to the parcel for which the store's rules choose the carrier.
  listId?: number | undefined
  allotOrderId?: Id<'parcel'>
}

/** A carrier, or one of its accounts. */
export interface Choice {
  id: number
  name: string
  /** The id that finds a carrier's accounts. Orders name the carrier by `id`. */
  listId?: number
}

export interface CarrierPickerProps extends RowOwner {
  load: (query: CarrierQuery) => Promise<Choice[]>
  query: CarrierQuery
  title: string
  emptyText: string
  value?: Choice | null
  onChange?: (chosen: Choice) => void
}

/** A control of a form. Its value holds the chosen name too, not only the id. */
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
