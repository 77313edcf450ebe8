/*
 * Shows the countdown in its three uses: the time of day, the time left until a deadline, and a
 * button for sending codes. The sending is imitated by a promise that settles after a delay.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Countdown} from '.'
import {padZero} from './time-left'
import type {TimeLeft} from './time-left'

const row = {flexDirection: 'row', alignItems: 'center', gap: 4} as const
const box = {
  width: 24,
  borderRadius: 4,
  backgroundColor: '#DF3409',
  color: '#fff',
  fontSize: 12,
  lineHeight: 20,
  textAlign: 'center',
} as const

const boxes = ({hours, minutes, seconds}: TimeLeft) => (
  <View style={row}>
    {[hours, minutes, seconds].map((value, index) => (
      <Text key={index} style={box}>
        {padZero(value)}
      </Text>
    ))}
  </View>
)

/**
 * Set once on loading and shared by three demos. 26.5 hours fill the days too: the text begins
 * near "01 02:30:00".
 */
const tomorrow = Date.now() + 26.5 * 3600_000
/**
 * `setTimeout` hands its third argument to `resolve`, so the promise gives `answer` after 1.5
 * seconds.
 */
const wait = (answer: boolean) => () => new Promise((resolve) => setTimeout(resolve, 1500, answer))

export default {
  现在几点: () => <Countdown />,
  还剩多久: () => <Countdown isCountDown deadline={tomorrow} />,
  只到分钟: () => <Countdown isCountDown deadline={tomorrow} accuracy="minute" />,
  自己的样子: () => <Countdown isCountDown deadline={tomorrow} format={boxes} />,
  十秒后结束: () => <Countdown isCountDown deadline={Date.now() + 10_000} onFinish={() => Toast.info('抢购已结束')} />,
  验证码: () => <Countdown isVerify timer={10} timerText=" 秒后重新发送" onPress={wait(true)} />,
  没有发出: () => <Countdown isVerify onPress={wait(false)} />,
  很长的文字: () => <Countdown isVerify buttonText="重新获取语音验证码" onPress={wait(false)} />,
} satisfies Demos
