import {useState} from 'react'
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
  /** The page may draw new options or load another choice while somebody turns the wheel. */
  const [turned, setTurned] = useState<string[]>()
  return (
    <Picker<string>
      title={title}
      data={options}
      value={turned ?? (chosen ? [chosen] : [])}
      visible={visible}
      onChange={setTurned}
      onConfirm={([value]) => {
        onClose()
        if (value) onChoose(value)
      }}
      onCancel={onClose}
    />
  )
}
