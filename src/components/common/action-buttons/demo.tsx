/*
 * Shows the action buttons with one, two and no main actions, and with long texts.
 */
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {ActionButtons} from '.'
import type {Action} from '.'

/**
 * The keys become the texts in the order written, so the most important comes first. Plain actions
 * need an explicit `undefined`.
 */
const demo = (actions: Record<string, Action['kind']>, isHigh?: boolean) => () => (
  <Section>
    <ActionButtons
      isHigh={isHigh}
      actions={Object.entries(actions).map(([text, kind]) => ({text, kind, onPress: () => Toast.info(text)}))}
    />
  </Section>
)

export default {
  待付款: demo({支付: 'main', 取消订单: 'undo'}),
  待付款订单的页面: demo({支付: 'main', 取消订单: 'undo'}, true),
  两个主要: demo({评价: 'main', 申请售后: undefined, 再次购买: 'main'}),
  只有取消: demo({取消订单: 'undo'}),
  很长: demo({'Confirm receipt': 'main', 'Track parcel': undefined, 'More time': undefined, 'Refuse delivery': 'undo'}),
} satisfies Demos
