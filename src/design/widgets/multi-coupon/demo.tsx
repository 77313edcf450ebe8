import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import MultiCoupon from '.'
import type {Settings} from '.'

const show = (settings: Partial<Settings>) => () => (
  <MultiCoupon {...demoProps<Settings>({couponList: [821, 822, 823, 824], bgSelBtn: 'bgColor', ...settings})} />
)

export default {
  一行三张: show({rows: 3, radius: 8, bgColor: '#FFEDE0', moreLink: '/coupons/center'}),
  一行四张: show({bgColor: '#FFEDE0'}),
  横向滑动: show({listType: '横向滑动优惠券', bgColor: '#FFF'}),
  没有优惠券: show({couponList: []}),
} satisfies Demos
