/*
 * Keeps one choice for a set of radios. The radios come from `options` or else from the children,
 * and both take the same path: the group clones each one with its checked state and a shared
 * handler. A press calls that handler, which stores the value and then reports it to `onChange`.
 */
import {Children, cloneElement, isValidElement, useState} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {SingleRadio} from './radio'
import type {RadioProps} from './radio'
import {styles} from './style'
import {getChoice, isGiven} from './use-choice'

interface Option<Value> {
  label: ReactNode
  value: Value
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

interface GroupProps<Value> {
  /** A text is both label and value. */
  options?: readonly (Option<Value> | (Value & string))[]
  /**
   * Used only if `options` is empty.
   */
  children?: ReactNode
  /** The first choice. Later changes are ignored: only presses move the choice. */
  value?: Value | null
  defaultValue?: Value | null
  onChange?: (value: Value) => void
  disabled?: boolean
  direction?: 'row' | 'column'
  position?: RadioProps<Value>['position']
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
}

export function Group<Value = string>({options = [], direction = 'row', disabled, ...props}: GroupProps<Value>) {
  // `value` goes before `defaultValue` if it is given. `useState` reads this only on the first
  // render.
  const [selected, setSelected] = useState(isGiven(props.value) ? props.value : props.defaultValue)
  const choose = (value: Value) => {
    // React would call a value that is itself a function, so it is wrapped in one.
    setSelected(() => value)
    props.onChange?.(value)
  }
  // Values must differ within a group. Two options with the same value would share a key and both
  // be checked.
  const radios = options.map((option) => {
    // The text "其他" becomes label and value "其他". An object keeps its own label, value and style,
    // and `own` holds the rest.
    const {label, value, style, ...own} = typeof option === 'string' ? {label: option, value: option} : option
    return (
      <SingleRadio
        key={typeof option === 'string' ? option : `radio-group-${value}`}
        value={value}
        disabled={disabled || own.disabled}
        position={props.position}
        style={[styles.option, style]}
      >
        {label}
      </SingleRadio>
    )
  })
  // `cloneElement` replaces the child's own `checked` and `onChange`. Only direct children are
  // reached, and one that is not an element, such as text, is drawn as it is. The comparison is
  // strict, so 1 does not match "1".
  return (
    <View
      testID="radio-group"
      role="radiogroup"
      aria-label={props['aria-label']}
      style={[styles[direction], props.style]}
    >
      {Children.map<ReactNode, ReactNode>(radios.length ? radios : props.children, (radio) =>
        isValidElement<RadioProps<Value>>(radio)
          ? cloneElement(radio, {checked: selected === getChoice(radio.props), onChange: choose})
          : radio,
      )}
    </View>
  )
}
