/*
 * Shows the countdown as plain text, as boxes, and with a text that takes its place at the end.
 * All entries share one `onEnd`, which shows a toast.
 */
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {RestTimeCountdown} from '.'
import {TimeBoxes} from './time-boxes'

const HOUR = 3_600_000
const onEnd = () => Toast.info('时间到')

export default {
  文字: () => (
    <RestTimeCountdown restTime={5 * HOUR} onEnd={onEnd}>
      {({h, m, s}) => <Text>{`剩余${h}:${m}:${s}`}</Text>}
    </RestTimeCountdown>
  ),
  // 50 hours are 2 days and 2 hours, so this entry also shows the number of days before the boxes.
  方格: () => (
    <RestTimeCountdown restTime={50 * HOUR} onEnd={onEnd}>
      {(left) => <TimeBoxes {...left} color="#333" />}
    </RestTimeCountdown>
  ),
  十秒后结束: () => (
    <RestTimeCountdown restTime={10_000} overText="已结束" onEnd={onEnd}>
      {(left) => <TimeBoxes {...left} color="#333" />}
    </RestTimeCountdown>
  ),
} satisfies Demos
