import {useEffect} from 'react'
import type {ReactElement} from 'react'
import {Animated, Easing, View} from 'react-native'
import type {StyleProp, TextStyle, ViewProps, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {hasNativeModules} from '@/kit/platform'
import {useTellSending} from '@/kit/sending'
import {Text} from '@/kit/text'
import {ThemeManager} from '@/kit/theme'
import {useOpenToasts} from '@/kit/toast'
import {SLOW_MS} from '@/kit/use-is-slow'
import {styles} from './style'

// One loop turns all indicators. It runs only while there are any.
const turn = new Animated.Value(0)
const rotation = {transform: [{rotate: turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']})}]}
const loop = Animated.loop(
  Animated.timing(turn, {toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: hasNativeModules}),
)
let turning = 0

function useRotation() {
  useEffect(() => {
    if (++turning === 1) {
      loop.reset() // A stopped loop doesn't start again without this.
      loop.start()
    }
    return () => {
      if (--turning === 0) loop.stop()
    }
  }, [])
}

interface IndicatorProps {
  size?: 'large' | 'normal' | number
  text?: string
  textDirection?: 'bottom' | 'top' | 'left' | 'right'
  theme?: 'default' | 'reverse'
  icon?: ReactElement | null
  /** The style of the text. */
  style?: StyleProp<TextStyle>
  /** The style of the box around icon and text. */
  styles?: StyleProp<ViewStyle>
  testID?: string
}

type NamedProps = IndicatorProps & Pick<ViewProps, 'role' | 'aria-label'>

type LoadingProps = IndicatorProps &
  Pick<OverlayProps, 'animation'> & {
    /** Shows a dark square in the middle of the screen once `visible` has been set for a moment. */
    toast?: boolean
    visible?: boolean
    /**
     * What takes no press meanwhile. Usually these are the parts of the page or the sheet that show what is sent, so that
     * people can still leave. "screen" is only for an order that is being placed.
     */
    blocks?: 'content' | 'screen' | 'nothing'
  }

export function Loading({toast, visible = false, animation, blocks = 'content', ...props}: LoadingProps) {
  const label = props.text || getComponentLocale({}, 'Loading').busy
  const isCovered = useOpenToasts((toasts) => toasts.length > 0)
  useTellSending(!!toast && visible && blocks === 'content')
  if (!toast) return <Indicator role="progressbar" aria-label={label} {...props} />
  return (
    <Overlay
      testID="loading-overlay"
      {...{visible, animation}}
      delay={SLOW_MS}
      mask={blocks === 'screen'}
      role="progressbar"
      label={label}
      style={styles.layer}
    >
      <Indicator theme="reverse" {...props} styles={[styles.toast, props.styles, isCovered && styles.covered]} />
    </Overlay>
  )
}

const sizes = {
  large: {icon: 36, text: styles.largeText},
  normal: {icon: 20, text: styles.normalText},
}

function Indicator({
  size = 'large',
  text,
  textDirection = 'bottom',
  theme = 'default',
  icon,
  style,
  styles: boxStyle,
  ...props
}: NamedProps) {
  useRotation()
  const look = typeof size === 'number' ? {icon: size, text: {fontSize: size / 2.5}} : sizes[size]
  const colors = ['#E5E5E5', ThemeManager.get('color_primary') as string]
  return (
    <View {...props} style={[styles.wrapper, styles[textDirection], boxStyle]}>
      <Animated.View testID="loading-icon" style={[styles.turning, {width: look.icon, height: look.icon}, rotation]}>
        {icon === undefined ? <KitIcon name="loading" size={look.icon} color={colors} /> : icon}
      </Animated.View>
      {!!text && (
        <Text testID="loading-text" style={[styles.text, look.text, styles[theme], style]}>
          {text}
        </Text>
      )}
    </View>
  )
}
