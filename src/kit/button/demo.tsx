/*
 * Shows the button's types, sizes and states for the demo list. `everyType` draws one set of props
 * in all the listed types, and the other entries show a single case each. `Busy` is the one
 * example with state.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Button} from '.'
import type {ButtonProps} from '.'

const TYPES = ['default', 'primary', 'secondary', 'warning', 'ghost'] as const
const row = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 8} as const
const press = () => Toast.info('已按下')

/**
 * The props come last, so an entry can replace the type or the press handler.
 */
const everyType = (props: ButtonProps) => () => (
  <View style={{...row, backgroundColor: '#9E9E9E'}}>
    {TYPES.map((type) => (
      <Button key={type} type={type} onPress={press} {...props}>
        加入购物车
      </Button>
    ))}
  </View>
)

/**
 * `loading` only shows the spinner, so `disabled` is set with it to stop a second press during the
 * two seconds. With both set the button keeps its normal colours.
 */
function Busy() {
  const [isBusy, setBusy] = useState(false)
  const pay = () => {
    setBusy(true)
    setTimeout(() => setBusy(false), 2000)
  }
  return (
    <Button type="primary" size="large" capsule loading={isBusy} disabled={isBusy} onPress={pay}>
      提交订单
    </Button>
  )
}

export default {
  类型: everyType({}),
  不可按: everyType({disabled: true}),
  加载中: everyType({loading: true}),
  带图标: everyType({icon: 'search'}),
  只有文字: everyType({transparent: true}),
  大小: () => (
    <View style={row}>
      {(['large', 'medium', 'small'] as const).map((size) => (
        <Button key={size} type="primary" size={size} capsule onPress={press}>
          去结算
        </Button>
      ))}
    </View>
  ),
  整行: () => (
    <Button type="primary" full onPress={press}>
      立即购买
    </Button>
  ),
  // The text stays on one line and is cut off at the button's width.
  很长的文字: () => (
    <Button type="secondary" onPress={press}>
      布洛芬缓释胶囊 0.3g×24粒 用于缓解轻至中度疼痛，如头痛、关节痛、偏头痛、牙痛、肌肉痛
    </Button>
  ),
  // The element gets the button's colour and size, but keeps its own bold weight. While pressed,
  // the box takes the green of `activeStyle`.
  自己的内容: () => (
    <Button type="primary" activeStyle={{backgroundColor: '#20a162'}} onPress={press}>
      <Text style={{fontWeight: 'bold'}}>领券 ¥20</Text>
    </Button>
  ),
  // There is no text, so the label names the button for screen readers. The icon's right margin
  // would push it off the centre, so it is set to 0.
  浮在页面上: () => (
    <View style={{height: 80}}>
      <Button
        type="primary"
        suspension
        aria-label="搜索"
        onPress={press}
        offset={{right: 16, bottom: 16}}
        icon="search"
        styles={{icon: {marginRight: 0}}}
      />
    </View>
  ),
  提交时: Busy,
} satisfies Demos
