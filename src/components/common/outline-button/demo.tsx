/*
 * Shows the button's plain and filled looks on a green gradient, without which their white parts
 * would hardly stand out.
 */
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import type {Demos} from '@/kit/demo'
import {OutlineButton} from '.'

export default {
  在彩色底上: () => (
    <GradientWrapper start="#14A77C" end="#60EEB3" style={{padding: 16}}>
      <OutlineButton>返回首页</OutlineButton>
      <OutlineButton isMain>立即评价</OutlineButton>
    </GradientWrapper>
  ),
} satisfies Demos
