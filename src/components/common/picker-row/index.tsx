/*
 * A form row that shows the chosen option's label and opens a sheet to change it. The sheet's code
 * is imported separately, and nothing of it is mounted while `key` is 0.
 */
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {useSheet} from '@/hooks/use-sheet'

const PickerSheet = laterSheet(() => import('./sheet'))

interface Props {
  label: string
  title?: string
  placeholder: string
  options: {value: string; label: string}[]
  chosen: string | null | undefined
  onChoose: (value: string) => void
}

export function PickerRow({label, title = label, placeholder, options, chosen, onChoose}: Props) {
  const {key, open, ...sheet} = useSheet()
  // An unknown or missing choice gives undefined, never the raw value.
  const value = options.find((option) => option.value === chosen)?.label
  return (
    <>
      <InfoRow label={label} value={value} placeholder={placeholder} onPress={open} />
      {key > 0 && <PickerSheet key={key} {...sheet} {...{title, options, chosen, onChoose}} />}
    </>
  )
}
