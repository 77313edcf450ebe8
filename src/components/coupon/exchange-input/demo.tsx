/*
 * Shows the exchange field in both of its types, for coupon codes and for cards.
 */
import {View} from 'react-native'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {ExchangeInput} from '.'

/**
 * Sends at once. If sending fails, the message of success is skipped.
 */
const run = async (send: () => Promise<unknown>) => {
  await send()
  Toast.success('兑换成功')
}

export default {
  兑换和绑定: () => (
    <View style={{gap: 12, padding: 12, backgroundColor: themes.$white}}>
      <ExchangeInput onExchange={run} />
      <ExchangeInput type="card" onExchange={run} />
    </View>
  ),
} satisfies Demos
