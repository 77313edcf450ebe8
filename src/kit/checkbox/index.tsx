/*
 * Draws a checkbox that either keeps its own state or follows the caller's `checked`. One state
 * value feeds the icon, the accessibility state and the value reported on a press, so these agree.
 * Loading the module also sets the default icon size.
 */
import {isValidElement, useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

interface CheckboxProps {
  type?: keyof typeof icons
  checked?: boolean
  defaultChecked?: boolean
  indeterminate?: boolean
  disabled?: boolean
  /** The box looks as if it can't be changed, but a press is still reported. */
  readonly?: boolean
  onChange?: (checked: boolean, event: GestureResponderEvent) => void
  checkedColor?: string | readonly string[]
  unCheckedColor?: string
  children?: ReactNode
  'aria-label'?: string
  /** The box is pale while a change is being saved. */
  'aria-busy'?: boolean
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  testID?: string
}

// This sets the size for the whole app: every icon without a size is as large as a checkbox.
KitIcon.configs({size: 20})

/**
 * The keys are also the allowed values of `type`, so a new shape needs all four names here.
 */
const icons = {
  circle: {
    on: 'multiple-choice1',
    off: 'not-selected',
    disabledOn: 'selected-disable',
    disabledOff: 'noselect-disable',
  },
  square: {
    on: 's_selected',
    off: 's_not-selected',
    disabledOn: 's_selected-disable',
    disabledOff: 's_noselected_disabled',
  },
} as const

export function Checkbox({type = 'circle', checked, defaultChecked = false, onChange, ...props}: CheckboxProps) {
  const {indeterminate, disabled = false, readonly, children} = props
  const [isChecked, setChecked] = useState(checked ?? defaultChecked)
  // Setting the state while rendering makes React render again at once, before the old value
  // reaches the screen. The comparison ends this after one extra pass. If `checked` is later left
  // out, the box keeps the last value it was given.
  if (checked !== undefined && checked !== isChecked) setChecked(checked)
  const styles = themed(sheet, props.styles)
  const {checkedColor = styles.checkedColor.color as string, unCheckedColor = styles.unCheckedColor.color as string} =
    props

  const getIcon = () => {
    // The order is the rule: `readonly` wins over `disabled`, and `disabled` over `indeterminate`.
    if (readonly) return {name: 'read-only'} as const
    if (disabled) return {name: icons[type][isChecked ? 'disabledOn' : 'disabledOff']}
    if (indeterminate) return {name: 'half-selected'} as const
    if (!isChecked) return {name: icons[type].off, color: unCheckedColor}
    // A single colour is paired with white, so "#FEAB00" becomes ["#FEAB00", "#fff"]. A list is
    // passed on as it is.
    return {name: icons[type].on, color: typeof checkedColor === 'string' ? [checkedColor, '#fff'] : checkedColor}
  }
  return (
    <Pressable
      testID={props.testID}
      role="checkbox"
      aria-label={props['aria-label']}
      aria-busy={props['aria-busy']}
      aria-checked={indeterminate ? 'mixed' : isChecked}
      disabled={disabled}
      onPress={(event) => {
        // With `checked` given, the press leaves the state alone, and the box changes when the
        // caller passes a new value. `onChange` is told the opposite of the current state in both
        // cases.
        if (checked === undefined) setChecked(!isChecked)
        onChange?.(!isChecked, event)
      }}
      style={[styles.wrap, props['aria-busy'] && styles.busy, props.style]}
    >
      <View style={styles.reach} collapsable={false} />
      <KitIcon testID="checkbox-icon" {...getIcon()} style={styles.icon} />
      {isValidElement(children) ? (
        children
      ) : (
        <Text testID="checkbox-text" style={disabled || readonly ? styles.disableLabel : styles.checkedLabel}>
          {children}
        </Text>
      )}
    </Pressable>
  )
}
