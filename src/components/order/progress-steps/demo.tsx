/*
 * Shows `ProgressSteps` with a short and a long list of steps, at several positions.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {ProgressSteps} from '.'

/**
 * Three steps share the width without scrolling. An empty description isn't drawn.
 */
const presale = [
  {title: '支付定金', description: '2026-12-20 10:00:00'},
  {title: '支付尾款', description: ''},
  {title: '商家发货', description: ''},
]
/**
 * Six steps exceed `MAX_FITTING`, so the row may scroll and is at least 6 × 52 = 312 wide.
 */
const exchange = ['提交申请', '商家审核', '寄回商品', '商家验收', '换货寄出', '完成'].map((title) => ({title}))

export default {
  // At -1 no step is reached. At 3, one past the last index, all three are finished.
  预售: () => (
    <DemoPage>
      {[-1, 0, 1, 3].map((current) => (
        <Section key={current}>
          <ProgressSteps steps={presale} current={current} />
        </Section>
      ))}
    </DemoPage>
  ),
  // With `current` 5, "finish" raises the number of done steps to 6, so the last step is ticked
  // too.
  换货: () => (
    <DemoPage>
      <Section>
        <ProgressSteps steps={exchange} current={2} activeColor={themes.$primaryColor} />
      </Section>
      <Section>
        <ProgressSteps steps={exchange} current={5} currentStatus="finish" activeColor={themes.$primaryColor} />
      </Section>
    </DemoPage>
  ),
} satisfies Demos
