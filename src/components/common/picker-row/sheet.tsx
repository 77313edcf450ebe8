/*
 * Adapts a single choice to the picker, which works with a list of values, one for each column.
 */
import {Picker} from '@/kit/picker'

interface Props {
  title: string
  visible: boolean
  onClose: () => void
  options: {value: string; label: string}[]
  chosen: string | null | undefined
  onChoose: (value: string) => void
}

export default function PickerSheet({title, visible, onClose, options, chosen, onChoose}: Props) {
  return (
    <Picker<string>
      title={title}
      data={options}
      value={chosen ? [chosen] : []}
      visible={visible}
      onConfirm={([value]) => {
        // The sheet closes even if nothing was selected, but `onChoose` then isn't called.
        onClose()
        if (value) onChoose(value)
      }}
      onCancel={onClose}
    />
  )
}
