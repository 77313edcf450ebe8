/*
 * Shows a button that asks the caller to send a code, then gives way to a number counting down,
 * and returns when that ends. `ask` runs the caller's `onPress` and starts the count if the answer
 * is true in the loose sense. `useCount` returns 0 while nothing is counted, and that 0 is what
 * brings the button back.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {KitIcon} from '@/kit/icon'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {getComponentLocale} from '@/kit/locale'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

export interface CodeButtonProps extends Omit<ButtonProps, 'children' | 'onPress' | 'style' | 'styles'> {
  buttonText?: string
  /** The number at which the countdown starts. */
  timer?: number | string
  timerText?: string
  interval?: number
  /** Sends the code. The countdown starts if this returns something true, or a promise of it. */
  onPress?: () => unknown
  onFinish?: () => void
  buttonStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet> & ButtonProps['styles']
}

export function CodeButton({timer = 60, timerText = '', ...props}: CodeButtonProps) {
  const texts = getComponentLocale({}, 'Countdown')
  const {
    buttonText = texts.send,
    interval = 1000,
    onPress,
    onFinish,
    buttonStyle,
    textStyle,
    styles,
    ...buttonProps
  } = props
  const look = themed(sheet, styles)
  const [isWaiting, setWaiting] = useState(false)
  const [count, start] = useCount(Number(timer), interval, onFinish)
  const isAsking = useRef(false) // Set at once, unlike a state, so that a double tap doesn't send two codes.

  const ask = async () => {
    if (isAsking.current) return
    isAsking.current = true
    try {
      // The call stands inside the `try`, so an error thrown at once is handled like a rejected
      // promise.
      const answer = onPress?.()
      // Only a promise makes the button busy. A plain answer also passes through `await` below,
      // but has nothing to wait for.
      if (answer instanceof Promise) setWaiting(true)
      if (await answer) start()
    } catch {
      // The caller shows what went wrong. The button stays, for another try.
    } finally {
      isAsking.current = false
      setWaiting(false)
    }
  }

  if (count > 0) {
    return (
      <Text testID="countdown-verify" style={[look.figures, look.verifyText, textStyle]}>
        {count}
        {timerText}
      </Text>
    )
  }
  return (
    <Button
      testID="countdown-button"
      size="small"
      type="primary"
      capsule
      aria-busy={isWaiting}
      {...buttonProps}
      styles={styles}
      style={[look.button, buttonStyle]}
      onPress={ask}
    >
      <Label text={buttonText} {...{isWaiting, look}} style={[look.buttonText, textStyle]} />
    </Button>
  )
}

interface LabelProps {
  text: string
  isWaiting: boolean
  look: typeof sheet
  style?: StyleProp<TextStyle>
}

const spinner = <KitIcon name="loading" size={16} color={['#CFCFCF', '#FFFFFF']} />

const Label = ({text, isWaiting, look, style}: LabelProps) => (
  <View style={look.container}>
    <Text numberOfLines={1} style={style}>
      {text}
    </Text>
    {isWaiting && <Loading size={16} icon={spinner} />}
  </View>
)

/** The clock decides, so the count goes on in the background. */
function useCount(from: number, interval: number, onFinish?: () => void) {
  const [isCounting, setCounting] = useState(false)
  const [count, setCount] = useState(from)
  // Calls the newest `onFinish` without being a dependency of the effect. Otherwise a caller
  // passing a new function on each render would restart the count each time.
  const finish = useEffectEvent(() => onFinish?.())
  useEffect(() => {
    if (!isCounting) return
    const end = Date.now() + from * interval
    setCount(from)
    const timer = setInterval(() => {
      // Timers fire a little late, so the rest is rounded. If the first tick of 60 seconds comes
      // after 1004 ms, 58.996 are left and 59 shows, where rounding down would skip to 58.
      const left = Math.round((end - Date.now()) / interval)
      setCount(left)
      if (left > 0) return
      clearInterval(timer)
      setCounting(false)
      finish()
    }, interval)
    return () => clearInterval(timer)
  }, [isCounting, from, interval])
  const start = () => {
    // After an earlier run `count` still holds its final value. Without this reset, the first
    // render after a restart would show the button again for a moment.
    setCount(from)
    setCounting(true)
  }
  return [isCounting ? count : 0, start] as const
}
