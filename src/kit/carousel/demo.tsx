/*
 * Shows the carousel with banners, member cards, a row of labels and product pictures, to cover
 * looping, autoplay, arrows, visible neighbours, vertical scrolling, custom dots and an empty
 * list. The contents are built once, when the module loads, and carousel wraps a set of props in a
 * render function.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {Carousel} from '.'
import type {CarouselProps} from '.'

const banners = [
  '换季护肤 每满200减20',
  '家庭药箱 常备药低至五折',
  '关爱长辈 血压计免费校准',
  '儿童专区 退热贴买二送一',
  '会员日 积分翻倍',
  '夏日防晒 第二件半价',
  '营养补充 维生素组合装',
  '附近门店 下单一小时送达',
]

/**
 * The slogan is also the file name, so its spaces and Chinese characters must be encoded.
 */
const pictures = (count: number) =>
  banners
    .slice(0, count)
    .map((slogan) => (
      <Image
        key={slogan}
        accessibilityLabel={slogan}
        source={{uri: `/sandbox/pictures/banner/${encodeURIComponent(slogan)}.svg`}}
        resizeMode="cover"
        style={{width: '100%', height: '100%'}}
      />
    ))

const cards = ['普通会员', '银卡会员', '金卡会员', '钻石会员'].map((name, index) => (
  <View key={name} style={{paddingHorizontal: 6}}>
    <Image
      accessibilityLabel={name}
      source={{uri: `/sandbox/pictures/member-card/${index + 1}.svg`}}
      style={{width: '100%', aspectRatio: 690 / 390, borderRadius: 12}}
    />
  </View>
))

/**
 * The line height equals the itemHeight of 80 in the demo, which centres the text vertically.
 */
const rights = ['生日礼包', '专属客服', '免费配送', '积分加倍', '健康讲座', '优先发货', '退换无忧'].map((name) => (
  <Text key={name} style={{lineHeight: 80, fontSize: 14, textAlign: 'center'}}>
    {name}
  </Text>
))

const carousel = (props: CarouselProps) => () => <Carousel {...props} />
const products = ['monitor-3', 'bottle-5', 'box-1', 'tube-2'].map((name) => (
  <Image
    key={name}
    accessibilityLabel={name}
    source={{uri: `/sandbox/pictures/product/${name}.svg`}}
    style={{width: '100%', height: '100%'}}
  />
))

/**
 * No height is set, so getSizes returns none, the wrapper uses auto, and the ratio decides: 375
 * wide gives 160 high.
 */
const banner = {style: {aspectRatio: 750 / 320, borderRadius: 8}, dots: true} as const

/**
 * A single picture neither loops nor plays, because the slider needs more than one item for both.
 * In a carousel 375 wide, the cards are 295 wide with 40 of room on either side.
 */
export default {
  一张: carousel({...banner, infinite: true, autoplay: true, children: pictures(1)}),
  两张: carousel({...banner, infinite: true, children: pictures(2)}),
  八张自动播放: carousel({...banner, infinite: true, autoplay: true, children: pictures(8)}),
  从第三张开始: carousel({style: {height: 240}, dots: true, arrows: true, selectedIndex: 2, children: products}),
  露出相邻的卡片: carousel({cellSpacing: 20, selectedIndex: 1, children: cards}),
  一行图标: carousel({sliderHeight: 80, itemHeight: 80, itemWidth: 75, selectedIndex: 2, children: rights}),
  上下滑动: carousel({style: {height: 240}, dots: true, vertical: true, children: products}),
  自己的圆点: carousel({
    ...banner,
    dotStyle: {width: 6, height: 6, backgroundColor: 'rgba(255, 255, 255, .7)'},
    dotActiveStyle: {width: 16, backgroundColor: '#31B7AA'},
    children: pictures(3),
  }),
  没有图片: carousel({...banner, children: []}),
} satisfies Demos
