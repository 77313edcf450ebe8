import {useState} from 'react'
import type {ReactNode} from 'react'

export interface ChoiceProps<Value> {
  /** A press can only select the radio. It is unselected when this changes to false. */
  checked?: boolean
  defaultChecked?: boolean
  value?: Value
  /** Gets the value, or the label if there is no value. A press on a selected radio calls this too. */
  onChange?: (value: Value) => void
  disabled?: boolean
  children?: ReactNode
}

/** 0 and false are values, but an empty text isn't. */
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
