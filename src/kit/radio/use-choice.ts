import {useState} from 'react'
import type {ReactNode} from 'react'

export interface ChoiceProps<Value> {
  /** Its own presses only ever select the radio. It is unselected when this changes to false. */
  checked?: boolean
  defaultChecked?: boolean
  value?: Value
  /** Gets the value, or the label of a radio without one, also when the radio was selected already. */
  onChange?: (value: Value) => void
  disabled?: boolean
  /** The label. */
  children?: ReactNode
}

/** What a radio stands for. 0 and false are values, an empty text is none. */
export function getChoice<Value>({value, children}: Pick<ChoiceProps<Value>, 'value' | 'children'>) {
  return (isGiven(value) ? value : (children ?? '')) as Value
}

export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

export function useChoice<Value>({checked = false, defaultChecked = false, disabled, ...props}: ChoiceProps<Value>) {
  const [isSelected, setSelected] = useState(checked || defaultChecked)
  const [given, setGiven] = useState(checked)
  if (checked !== given) {
    setGiven(checked)
    setSelected(checked)
  }
  const select = () => {
    if (disabled) return
    setSelected(true)
    props.onChange?.(getChoice(props))
  }
  return [isSelected, select] as const
}
