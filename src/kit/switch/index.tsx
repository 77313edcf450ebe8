import type {ReactNode} from 'react'
import {Animated, Pressable, View} from 'react-native'
import type {PressableProps, StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'
import {useKnob} from './use-knob'

export interface SwitchProps extends Omit<PressableProps, 'children' | 'disabled' | 'onPress'> {
  value?: boolean | undefined
  /** A press only calls this. The knob moves when `value` changes. */
  onChange?: ((value: boolean) => void) | undefined
  disabled?: boolean | undefined
  /**
   * Decides what a press does while the knob is still moving. If this is true, the knob turns back at once. If it is
   * false, the knob first reaches its end, and `onChange` then gets that value.
   */
  changeValueImmediately?: boolean

  width?: number
  barHeight?: number
  circleSize?: number
  switchBorderRadius?: number | null
  switchLeftPx?: number
  switchRightPx?: number

  backgroundActive?: string
  backgroundInactive?: string
  circleActiveColor?: string
  circleInActiveColor?: string
  circleDisabledInActiveColor?: string
  circleBorderWidth?: number
  /** If this is empty, the knob's border has the next two colours. */
  circleBorderColor?: string | null
  circleActiveBorderColor?: string
  circleInactiveBorderColor?: string

  renderActiveText?: boolean
  renderInActiveText?: boolean
  activeText?: string
  inActiveText?: string
  activeTextStyle?: StyleProp<TextStyle>
  inactiveTextStyle?: StyleProp<TextStyle>
  renderInsideCircle?: () => ReactNode

  /** The styles of the knob, of the row that slides with it, and of the bar. */
  innerCircleStyle?: StyleProp<ViewStyle>
  outerCircleStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

/** Give this an `aria-label` if no label beside it names it. */
export function Switch({
  value,
  onChange,
  disabled = false,
  changeValueImmediately = true,
  width = 40,
  barHeight = 24,
  circleSize = 20,
  switchBorderRadius,
  switchLeftPx = 2,
  switchRightPx = 2,
  backgroundActive = sheet.active.color as string,
  backgroundInactive = '#CCCCCC',
  circleActiveColor = '#ffffff',
  circleInActiveColor = '#ffffff',
  circleDisabledInActiveColor = '#F0F0F0',
  circleBorderWidth = 0.5,
  circleBorderColor = '#ffffff',
  circleActiveBorderColor = 'rgb(100, 100, 100)',
  circleInactiveBorderColor = 'rgb(80, 80, 80)',
  renderActiveText,
  renderInActiveText,
  activeText = 'On',
  inActiveText = 'Off',
  activeTextStyle,
  inactiveTextStyle,
  renderInsideCircle,
  innerCircleStyle,
  outerCircleStyle,
  containerStyle,
  styles: overrides,
  ...touchable
}: SwitchProps) {
  const isOn = !!value // A form's field begins without a value.
  const {place, tint, press} = useKnob({value: isOn, onChange, changeValueImmediately})
  const styles = themed(sheet, overrides)
  const fade = (off: string, on: string) => tint.interpolate({inputRange: [0, 1], outputRange: [off, on]})

  const bar = {
    width,
    height: barHeight || circleSize,
    borderRadius: switchBorderRadius || circleSize,
    backgroundColor: fade(backgroundInactive, backgroundActive),
  }
  const left = place.interpolate({
    inputRange: [0, 1],
    outputRange: [switchLeftPx, width - switchRightPx - circleSize],
    extrapolate: 'clamp', // Without this the spring would carry the knob over the end of the bar.
  })
  const knob = {
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    borderWidth: circleBorderWidth,
    borderColor: circleBorderColor || fade(circleInactiveBorderColor, circleActiveBorderColor),
    backgroundColor: fade(disabled ? circleDisabledInActiveColor : circleInActiveColor, circleActiveColor),
  }
  return (
    <Pressable
      testID="switch-wrapper"
      role="switch"
      aria-checked={isOn}
      style={styles.wrap}
      {...touchable}
      disabled={disabled}
      onPress={press}
    >
      <View style={styles.reach} collapsable={false} />
      <Animated.View style={[styles.container, bar, containerStyle]}>
        <Animated.View testID="switch-slider" style={[styles.animatedContainer, {left, width}, outerCircleStyle]}>
          {isOn && renderActiveText && (
            <View style={[styles.beforeKnob, {left: -width, width}]}>
              <Text style={[styles.text, styles.paddingRight, activeTextStyle]}>{activeText}</Text>
            </View>
          )}
          <Animated.View style={[styles.circle, knob, innerCircleStyle]}>{renderInsideCircle?.()}</Animated.View>
          {!isOn && renderInActiveText && (
            <Text style={[styles.text, styles.paddingLeft, inactiveTextStyle]}>{inActiveText}</Text>
          )}
        </Animated.View>
      </Animated.View>
    </Pressable>
  )
}
