/*
 * Shows the popover in its variants, one entry for each example. The entries share the `popover`
 * helper, which gives an anchor text and a default menu, and change only the props that they are
 * about.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Popover} from '.'
import type {PopoverProps} from '.'

/**
 * `void` drops the result of the toast call, as `onPress` returns nothing.
 */
const orderActions = ['申请售后', '查看发票', '再次购买'].map((text) => (
  <Popover.Item key={text} text={text} onPress={() => void Toast.info(text)} />
))

/**
 * `props` are spread last, so an example can replace any of the defaults, even the overlay.
 */
const popover = (props: Partial<PopoverProps>, anchor = '更多') => (
  <Popover isShadow placement="bottom-left" overlay={orderActions} {...props}>
    <Text style={{lineHeight: 44}}>{anchor}</Text>
  </Popover>
)

/**
 * The anchor shows the name of its own placement.
 */
const at = (placement: PopoverProps['placement']) => popover({placement}, placement)

const row = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: 12,
  justifyContent: 'space-between',
  paddingHorizontal: 12,
} as const

export default {
  更多: () => popover({}),
  四边: () => (
    <View style={row}>
      {at('right')}
      {at('top')}
      {at('bottom')}
      {at('left')}
    </View>
  ),
  四角: () => (
    <View style={row}>
      {at('top-left')}
      {at('bottom-left')}
      {at('top-right')}
      {at('bottom-right')}
    </View>
  ),
  // Shows the three looks of an item: an icon alone, a dot on the icon, and a dot after the text
  // when there is no icon.
  图标和红点: () =>
    popover({
      overlay: [
        <Popover.Item key="search" icon={<KitIcon name="search" />} text="搜索" />,
        <Popover.Item key="message" dot icon={<KitIcon name="info" />} text="消息" />,
        <Popover.Item key="coupon" dot text="新到账的优惠券" />,
      ],
    }),
  很长的说明: () =>
    popover({
      scrollViewStyle: {padding: 12},
      overlay: (
        <Text style={{lineHeight: 20}}>
          处方药须凭医师处方购买。请确认收货人与处方上的患者一致，并如实填写病情，药师审核通过后发货。
        </Text>
      ),
    }),
  // The fixed height of 200 makes the twenty items scroll within the box.
  很多: () =>
    popover({
      scrollHeight: 200,
      overlay: Array.from({length: 20}, (_, index) => <Popover.Item key={index} text={`健康专栏 ${index + 1}`} />),
    }),
  // Presses on the items leave this box open. A press outside still closes it, because the popover
  // passes `close` to the overlay whatever `closable` says.
  点按后不关闭: () => popover({closable: false, mask: true, opacity: 0.4}),
} satisfies Demos
