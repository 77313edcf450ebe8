/*
 * Sample step bars for the demo screen, each stored under its Chinese label as a function that
 * renders it. Horizontal samples pass `current` and let it decide most states, while the vertical
 * ones give each stage its own `status`.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {Steps} from '.'

/**
 * Returns a component and not an element, because the entries below have to be renderable.
 */
const consultation = (current: number) => () => (
  <Steps current={current}>
    <Steps.Step title="登记问诊人" />
    <Steps.Step title="问诊信息" />
    <Steps.Step title="开始问诊" />
  </Steps>
)

export default {
  第一步: consultation(0),
  第二步: consultation(1),
  带说明: () => (
    <Steps current={1}>
      <Steps.Step title="支付定金" description="12-20 10:00" />
      <Steps.Step title="支付尾款" description="12-26 20:00 前" />
      <Steps.Step title="商家发货" description="预计 12-28" />
    </Steps>
  ),
  // Stage 1 lies before `current` and is also skipped, so it shows as skipped. Stage 2 is current
  // and failed, and shows the failure. Stage 3 gets its waiting look from `current` alone.
  失败和跳过: () => (
    <Steps current={2}>
      <Steps.Step title="提交申请" />
      <Steps.Step title="补充材料" status="skip" />
      <Steps.Step title="平台审核" description="材料不清晰" status="error" />
      <Steps.Step title="退款" />
    </Steps>
  ),
  // More than four stages in a row switch to the narrow frame.
  六步: () => (
    <Steps current={3}>
      {['提交', '审核', '寄回', '验收', '退款', '完成'].map((title) => (
        <Steps.Step key={title} title={title} />
      ))}
    </Steps>
  ),
  竖排: () => (
    <Steps direction="vertical">
      <Steps.Step title="已选择团" status="finish" description="3 人团，还差 1 人，剩余 05:12:33" />
      <Steps.Step
        title="团信息"
        status="process"
        description="参团后需在 24 小时内邀请好友凑满人数，否则订单自动取消，已付的款项原路退回"
      />
      <Steps.Step title="等待成团" status="wait" />
    </Steps>
  ),
  自己的图标: () => (
    <Steps direction="vertical">
      <Steps.Step title="选择团" status="process" icon={<KitIcon name="now" size={12} />} />
      <Steps.Step
        title={
          <View>
            <Text>任意内容</Text>
          </View>
        }
        status="wait"
        renderIcon={(_, _skipped, _current, isWaiting) => <KitIcon name={isWaiting ? 'past' : 'now'} size={12} />}
      />
    </Steps>
  ),
} satisfies Demos
