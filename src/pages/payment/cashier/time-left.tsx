/*
 * Counts down the time left to pay, in whole days or else in smaller units.
 */
import {useCountDown} from '@/hooks/use-count-down'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

const DAY = 24 * 60 * 60_000

interface Props {
  seconds: number | null | undefined
  onEnd?: () => void
}

/** The balance of a presale can be paid for days. */
export function daysText(millis: number) {
  // 90,000,000 ms give 1 day. Anything under 86,400,000 gives 0, and the caller falls back to its
  // own text.
  const days = Math.floor(millis / DAY)
  return days ? t('trade.pay.payInDays', {days}) : undefined
}

export function TimeLeft({seconds, onEnd}: Props) {
  const {leftTime, leftTimeFormat} = useCountDown(seconds, {unit: 's', onEnd})
  // Must follow the hook, which has to run on each render.
  if (!seconds) return null
  return <Text style={styles.timeLeft}>{daysText(leftTime) ?? t('trade.pay.payTip', leftTimeFormat)}</Text>
}
