/*
 * Shows empty states for a whole page, inside a card and in every kind. The whole-page ones go
 * through `demo`, and their buttons only show a toast.
 */
import {View} from 'react-native'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {icons} from './icons'
import {NoData} from '.'
import type {NoDataKind, NoDataProps} from '.'

/**
 * `NoData` uses the text as the button's key, so the actions of one demo need different texts.
 */
const action = (text: string) => ({text, onPress: () => Toast.info(text)})

const demo = (props: NoDataProps) => () => (
  <DemoPage>
    <NoData {...props} />
  </DemoPage>
)

export default {
  一般: demo({}),
  去购物: demo({kind: 'orders', hasLink: true}),
  两个按钮: demo({kind: 'cart', actions: [action('去看收藏'), action('去逛逛')]}),
  很长: demo({
    kind: 'search',
    text: '抱歉，没有找到“家用医疗级智能静音便携式制氧机 5升机”相关的商品',
    hint: '换个词试试，或者告诉我们您需要什么，到货后会第一时间通知您',
    actions: [action('Ask customer service'), action('Tell us what you need')],
  }),
  在卡片里: () => (
    <DemoPage>
      <Section title="商品评价">
        <NoData kind="reviews" size="small" />
      </Section>
    </DemoPage>
  ),
  // The kinds come from `icons`, so a new one appears here by itself, with its name as the hint.
  // `Object.keys` returns plain strings, hence the cast.
  每一种: () => (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start'}}>
      {(Object.keys(icons) as NoDataKind[]).map((kind) => (
        <NoData key={kind} kind={kind} hint={kind} size="small" style={{width: '50%', paddingHorizontal: 4}} />
      ))}
    </View>
  ),
} satisfies Demos
