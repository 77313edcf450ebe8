/*
 * Lets the buyer choose diseases in a form: a row shows the chosen names and opens a sheet with a
 * searchable list. The form owns the value; the sheet receives it as `chosen` and hands a new list
 * back through `onChange`.
 */
import {getApiItemPurchaseCommonDiseasesPage} from '@/api/item/purchase'
import type {Disease} from '@/api/item/purchase'
import {TickSheet} from '@/components/common/tick-sheet'
import {Opener} from '@/components/common/form-section/opener'
import type {RowOwner} from '@/components/common/form-section/opener'
import {usePagination} from '@/hooks/use-pagination'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'

interface Props extends RowOwner {
  value?: readonly Disease[] | null
  onChange?: (diseases: Disease[]) => void
}

export function DiseaseField({value, onChange, ...names}: Props) {
  // A form without an answer yet gives null or undefined, which both count as nothing chosen.
  const chosen = value ?? []
  // While `key` is 0 no sheet is mounted. Another key makes React mount a new one, without the
  // ticks and search of the last.
  const {key, open, ...sheet} = useSheet()
  return (
    <>
      <Opener
        {...names}
        chosen={chosen.map(({name}) => name)}
        placeholder={t('prescription.health.pleaseChoose')}
        onPress={open}
      />
      {key > 0 && <DiseaseSheet key={key} {...sheet} chosen={chosen} onChoose={(all) => onChange?.(all)} />}
    </>
  )
}

interface SheetProps {
  chosen: readonly Disease[]
  onChoose: (diseases: Disease[]) => void
  visible: boolean
  onClose: () => void
}

/**
 * A component of its own, so that the hook for the list doesn't run before the sheet is first
 * opened.
 */
function DiseaseSheet(props: SheetProps) {
  const list = usePagination({
    getData: getApiItemPurchaseCommonDiseasesPage,
    initArgs: {keyCodes: ''},
    dataPath: 'diseasesList.data',
    totalPath: 'diseasesList.total',
  })
  return (
    <TickSheet
      {...props}
      list={list}
      keyOf={({code}) => code}
      title={t('prescription.requirement.disease')}
      placeholder={t('prescription.requirement.diseaseSearch')}
      onSearch={(keyCodes) => list.reload({keyCodes})}
      buttonText={t('prescription.health.choose')}
    />
  )
}
