/*
 * Shows the tabs in each of their types, with few and many titles, with and without pages. Most
 * demos leave the selection to `Tabs`, while `Held` keeps it in its own state and passes it back
 * as `page`.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Tabs} from '.'

/**
 * Splits at each space, so a title can't contain one.
 */
const titled = (titles: string) => titles.split(' ').map((title) => ({title}))
const orders = titled('全部 待付款 待发货 待收货 待评价')
/**
 * Eleven titles are one more than the bar shows without its button for all tabs.
 */
const shelves = titled('推荐 感冒发烧 肠胃用药 维生素与矿物质 皮肤用药 医疗器械 母婴 慢病 滋补 美妆 眼科')

/**
 * The SVG has to be encoded, because the `#` of a colour would otherwise end the data and begin a
 * fragment.
 */
const picture = (color: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><path fill="${color}" d="M0 0h1v1H0z"/></svg>`)}`,
})
const colors = ['#FFE7C8', '#D8F3F0', '#FFD9D6', '#DDE3FF', '#E5F5D0', '#F3DDF5', '#FFF2B8']
/**
 * There are seven colours for seven tabs, so the index never runs past the end.
 */
const pictured = shelves.slice(0, 7).map((tab, index) => ({...tab, source: picture(colors[index]!)}))

const pagesOf = (tabs: {title: string}[]) =>
  tabs.map(({title}) => (
    <Text key={title} style={{padding: 24, textAlign: 'center'}}>
      {title}的内容
    </Text>
  ))

const ground = {margin: -12, backgroundColor: '#F7F7F7'}

const demo = (props: ComponentProps<typeof Tabs>) => () => (
  <View style={ground}>
    <Tabs {...props} />
  </View>
)

function Held() {
  // The page counts from 0, so this starts on the third tab and the text below says 3.
  const [page, setPage] = useState(2)
  return (
    <View style={ground}>
      <Tabs tabs={orders} page={page} onChange={setPage} />
      <Text style={{padding: 12}}>第 {page + 1} 个</Text>
    </View>
  )
}

export default {
  五个: demo({tabs: orders, children: pagesOf(orders)}),
  两个: demo({tabs: titled('商品 店铺'), underline: true}),
  放不下的五个: demo({tabs: titled('Pending-payment Pending-shipment Delivered Returns Reviews')}),
  七个: demo({tabs: shelves.slice(0, 7), initialPage: 4}),
  // The coloured text gives the opened list something to lie over.
  十一个: () => (
    <View style={ground}>
      <Tabs tabs={shelves} initialPage={8} hasAnimated onChange={(_, {title}) => Toast.info(title)} />
      <Text style={{height: 180, padding: 12, backgroundColor: '#D8F3F0'}}>下面的内容</Text>
    </View>
  ),
  可以滑动: demo({tabs: orders, swipeable: true, initialPage: 1, children: pagesOf(orders)}),
  在旁边: demo({tabs: shelves, direction: 'vertical', height: 280, initialPage: 3, children: pagesOf(shelves)}),
  带图片: demo({type: 'image', tabs: pictured.slice(0, 4)}),
  七个带图片: demo({type: 'image', tabs: pictured}),
  分段: demo({type: 'segmentation', tabs: titled('日 周 月'), children: pagesOf(titled('日 周 月'))}),
  五段: demo({type: 'segmentation', tabs: titled('全部 好评(1024) 中评 差评 有图')}),
  由页面决定: Held,
} satisfies Demos
