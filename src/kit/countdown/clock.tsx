import {useEffect, useEffectEvent, useState} from 'react'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import dayjs from 'dayjs'
import type {ConfigType} from 'dayjs'
import {Text} from '@/kit/text'
import {styles} from './style'
import {getSecondsLeft, split, write} from './time-left'
import type {Accuracy, TimeLeft} from './time-left'

const LOADED_AT = Date.now()

export interface ClockProps {
  /** Without this the time of day shows. */
  isCountDown?: boolean
  deadline?: ConfigType
  /** A pattern for the time of day, or a function that draws the time left. */
  format?: string | ((left: TimeLeft) => ReactNode)
  accuracy?: Accuracy
  /** In milliseconds. */
  interval?: number
  onFinish?: () => void
  textStyle?: StyleProp<TextStyle>
}

export function Clock({isCountDown, deadline = LOADED_AT, format = 'HH:mm:ss', ...props}: ClockProps) {
  const {accuracy = 'second', interval = 1000, textStyle} = props
  // The effect compares numbers, so a new object for the same moment doesn't restart the countdown.
  const end = isCountDown && deadline ? dayjs(deadline).valueOf() : undefined
  const now = useNow(interval, end, props.onFinish)

  const getContent = () => {
    if (end === undefined) return dayjs(now).format(typeof format === 'string' ? format : undefined)
    const left = split(getSecondsLeft(end, now))
    return typeof format === 'function' ? format(left) : write(left, accuracy)
  }
  const content = getContent()
  if (typeof content !== 'string' && typeof content !== 'number') return content
  return (
    <Text testID="countdown-text" role="timer" style={[styles.figures, textStyle]}>
      {content}
    </Text>
  )
}

function useNow(interval: number, end: number | undefined, onFinish?: () => void) {
  const [now, setNow] = useState(Date.now)
  const finish = useEffectEvent(() => onFinish?.())
  useEffect(() => {
    setNow(Date.now())
    const timer = setInterval(() => {
      const time = Date.now()
      setNow(time)
      if (end === undefined || getSecondsLeft(end, time) > 0) return
      clearInterval(timer)
      finish()
    }, interval)
    return () => clearInterval(timer)
  }, [interval, end])
  return now
}
