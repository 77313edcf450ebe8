/*
 * Samples of `Tag` in each of its types, with the caller's own styles and with a text too long for
 * its parent.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Tag} from '.'

const row = {flexDirection: 'row', flexWrap: 'wrap', gap: 8} as const

export default {
  普通: () => (
    <View style={row}>
      <Tag>自营</Tag>
      <Tag>满99减20</Tag>
      <Tag viewStyle={{backgroundColor: '#F0F0F0'}} textStyle={{color: '#6E6E6E'}}>
        失效
      </Tag>
    </View>
  ),
  圆角: () => (
    <View style={row}>
      <Tag type="capsule">赠品</Tag>
      <Tag type="capsule">处方药</Tag>
    </View>
  ),
  // `subscriptSize` enlarges only the ribbon, so the last sample moves its text too: 8 + 40 leaves
  // 8 of the 56 free on the right, as 6 + 28 leaves 6 of the default 40.
  角标: () => (
    <View style={row}>
      <Tag type="subscript">新品</Tag>
      <Tag type="subscript">限时特惠</Tag>
      <Tag type="subscript" subscriptSize={56} textStyle={{left: 8, width: 40, fontSize: 14, lineHeight: 20}}>
        热卖
      </Tag>
    </View>
  ),
  横幅: () => <Tag type="banner">本店支持医保个人账户支付</Tag>,
  很长的文字: () => (
    <View style={{width: 160}}>
      <Tag>国家医保目录乙类药品，限二级以上医疗机构</Tag>
    </View>
  ),
} satisfies Demos
