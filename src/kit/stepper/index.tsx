import {useLayoutEffect, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import type {PressableProps, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {isIOS} from '@/kit/platform'
import {Text, TextInput} from '@/kit/text'
import {withName} from '@/kit/text/with-name'
import {withPoint} from '@/kit/text/with-point'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {add, clean, getStart, settle, takeStep, whileTyping} from './count'
import type {Count} from './count'
import {styles as sheet} from './style'

interface StepperProps {
  /** Replaces what the field holds whenever it changes. */
  value?: Count | null | undefined
  defaultValue?: Count
  min?: number
  max?: number
  step?: number
  decimalPlaces?: number
  /** For weights, for example. The keyboard then has a decimal point, and a typed comma counts as one. */
  isDecimal?: boolean
  disabled?: boolean
  size?: 'small' | 'middle'
  /** `addValue` and `subValue` calculate the next number from the current one, in place of `step`. */
  addValue?: (current: number) => unknown
  subValue?: (current: number) => unknown
  /** Gets a text while the person types, so that a decimal point isn't lost. It may still be below `min`. */
  onChange?: (value: Count, info: {reduceButtonDisabled: boolean; addButtonDisabled: boolean}) => void
  onFocus?: (value: Count) => void
  /** Gets the final number, and what was typed. */
  onBlur?: (value: Count, typed: Count) => void
  reduceOnPressIn?: PressableProps['onPressIn']
  reduceOnPressOut?: PressableProps['onPressOut']
  addOnPressIn?: PressableProps['onPressIn']
  addOnPressOut?: PressableProps['onPressOut']
  addIcon?: ReactNode
  reduceIcon?: ReactNode
  frontUnit?: string
  behindUnit?: string
  /** The name of what is counted. Screen readers say this with the field and with each button. */
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  reduceButtonStyle?: StyleProp<ViewStyle>
  addButtonStyle?: StyleProp<ViewStyle>
  unitTextStyle?: StyleProp<TextStyle>
  styles?: StyleOverrides<typeof sheet>
}

export function KitStepper({
  min = 0,
  max = 100,
  step = 1,
  decimalPlaces = 2,
  isDecimal = false,
  disabled = false,
  ...props
}: StepperProps) {
  const {value, defaultValue = 0, size = 'small', addValue, subValue, onChange, onFocus, onBlur} = props
  const bounds = {min, max}
  const [shown, show, getLatest] = useCount(getStart(value ?? defaultValue, bounds))
  const texts = getComponentLocale({}, 'Stepper')
  const name = props['aria-label']
  const styles = themed(sheet, props.styles)
  const key = size === 'middle' ? 'm' : 's'

  const isLowest = (count: Count) => disabled || Number(count) <= min
  const isHighest = (count: Count) => disabled || Number(count) >= max
  const report = (count: Count) =>
    onChange?.(count, {reduceButtonDisabled: isLowest(count), addButtonDisabled: isHighest(count)})

  const press = (change: number, getOwn?: (current: number) => unknown) => {
    if (disabled) return
    const getNext = (current: number) => {
      const own = getOwn?.(current)
      return typeof own === 'number' && !Number.isNaN(own) ? own : add(current, change)
    }
    const next = takeStep(getLatest(), getNext, bounds)
    if (next === undefined) return
    show(next)
    report(next)
  }
  const type = (text: string) => {
    const count = whileTyping(clean(isDecimal ? withPoint(text) : text), bounds, decimalPlaces)
    show(count)
    if (!Number.isNaN(Number(count))) report(count)
  }
  const leave = () => {
    const typed = getLatest()
    const settled = settle(typed, bounds, decimalPlaces)
    show(settled)
    if (settled !== typed) report(settled)
    onBlur?.(settled, typed)
  }

  const iconSize = size === 'small' ? 12 : 16
  const reduceColor = isLowest(shown) ? styles.subIconDisabledColor : styles.subIconColor
  const addColor = isHighest(shown) ? styles.addIconDisabledColor : styles.addIconColor
  const inputStyle = styles[`${key}_input`]
  const minWidth = StyleSheet.flatten([inputStyle, props.inputStyle])?.minWidth
  return (
    <View testID="stepper-wrapper" style={[styles.commonWrap, styles[`${key}_wrapper`], props.style]}>
      <StepButton
        testID="stepper-reduceIcon"
        aria-label={withName(texts.minus, name)}
        isIdle={disabled || Number(shown) === min}
        onPress={() => press(-step, subValue)}
        onPressIn={props.reduceOnPressIn}
        onPressOut={props.reduceOnPressOut}
        reach={styles.reduceButton}
        style={[styles[`${key}_btnWrap`], props.reduceButtonStyle]}
      >
        {props.reduceIcon ?? <KitIcon name="reduce" size={iconSize} color={reduceColor.color as string} />}
      </StepButton>
      {!!props.frontUnit && (
        <Text style={[styles[`${key}_unitText`], styles.frontUnit, props.unitTextStyle]}>{props.frontUnit}</Text>
      )}
      <TextInput
        testID="stepper-input"
        aria-label={withName(texts.value, name)}
        keyboardType={isIOS ? 'numbers-and-punctuation' : isDecimal ? 'decimal-pad' : 'numeric'}
        underlineColorAndroid="transparent"
        selectTextOnFocus
        readOnly={disabled}
        value={`${shown}`}
        onChangeText={type}
        onFocus={() => onFocus?.(getLatest())}
        onBlur={leave}
        // A text field doesn't grow with its text by itself. Beside a text, phones measure the stepper without the field's
        // `minWidth`, so the width is never less than that.
        style={[styles.input, inputStyle, {width: Math.max(`${shown}`.length * 9, Number(minWidth))}, props.inputStyle]}
      />
      {!!props.behindUnit && (
        <Text style={[styles[`${key}_unitText`], styles.behindUnit, props.unitTextStyle]}>{props.behindUnit}</Text>
      )}
      <StepButton
        testID="stepper-addIcon"
        aria-label={withName(texts.plus, name)}
        isIdle={disabled || Number(shown) === max}
        onPress={() => press(step, addValue)}
        onPressIn={props.addOnPressIn}
        onPressOut={props.addOnPressOut}
        reach={styles.addButton}
        style={[styles[`${key}_btnWrap`], props.addButtonStyle]}
      >
        {props.addIcon ?? <KitIcon name="add-to" size={iconSize} color={addColor.color as string} />}
      </StepButton>
    </View>
  )
}

interface StepButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  /**
   * The button can't change the number, so it looks disabled. It still catches presses, which would otherwise reach the
   * row around the stepper.
   */
  isIdle: boolean
  reach: ViewStyle
  style: StyleProp<ViewStyle>
  children: ReactNode
}

const StepButton = ({isIdle, reach, style, children, ...props}: StepButtonProps) => (
  <Pressable
    role="button"
    {...{'aria-disabled': isIdle, accessibilityDisabled: isIdle}} // The browser's Pressable drops `aria-disabled`.
    {...props}
    style={({pressed}) => [sheet.button, reach, pressed && sheet.pressed]}
  >
    <View style={style}>{children}</View>
  </Pressable>
)

function useCount(start: Count) {
  const [given, setGiven] = useState(start)
  const [shown, setShown] = useState(start)
  if (!Object.is(start, given)) {
    setGiven(start)
    setShown(start)
  }
  // A second quick press can come before the next drawing. It must build on the first one.
  const latest = useRef(shown)
  useLayoutEffect(() => {
    latest.current = shown
  })
  const show = (count: Count) => {
    latest.current = count
    setShown(count)
  }
  return [shown, show, () => latest.current] as const
}
