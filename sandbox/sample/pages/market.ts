import type {DesignPage} from '../../records/design'
import {
  announcement,
  banners,
  card,
  entrance,
  entrances,
  goods,
  header,
  heading,
  headline,
  inset,
  slide,
  TEAL,
  toCategory,
  varieties,
} from './parts'

// oxfmt-ignore
export const market = (): DesignPage => ({
  path: '/index',
  title: '送药上门',
  onlyOn: 'areas',
  isIndex: true,
  widgets: [
    // As on Home, these three widgets keep the entrances below the button for customer service.
    {key: 'text', config: {content: '门店直发  ·  最快一小时  ·  药师把关  ·  隐私配送', fontSize: 13, lineHeight: 1.3, textAlign: 'center',
      color: '#17796F', __styles: {paddingTop: '7px', paddingBottom: '5px', backgroundColor: '#E6F8F6'}}},
    banners(
      slide(['teal', '急用药到家 附近门店发货，足不出户 马上选药', 109, 1205, 305], toCategory(1)),
      slide(['rose', '皮肤护理节 跨店满99减10 去凑单', 901, 304, 305], toCategory(3)),
    ),
    announcement(703),
    entrances({col: 1},
      entrance('退烧止痛', 'thermometer', 'teal', '/category', [1]),
      entrance('肠胃不适', 'bowl-steam', 'orange', '/category', [2]),
      entrance('外伤消毒', 'bandaids', 'rose', '/category', [11]),
      entrance('眼耳鼻喉', 'eye', 'blue', '/category', [4]),
      entrance('全部分类', 'squares-four', 'teal', '/category'),
    ),
    {key: 'multi-coupon', config: {couponList: [821, 822, 823], listType: '多张优惠券', rows: 3, lineSpacing: 8, radius: 8,
      bgSelBtn: 'bgColor', bgColor: '#FFEDE0', moreLink: '/coupons/center', __styles: inset}},
    // The cards here have a line for a campaign's tag, so each of these products is in a campaign.
    {key: 'sections-popular', config: {...header('多买多省', toCategory(3)), itemInLine: '3', itemSize: 12, __styles: card,
      VARIETY: varieties(301, 302, 303, 901, 902, 907, 305, 308, 904, 903, 908, 703)}},
    // These stores are picked by hand. A search for the nearest shops would also find those that send parcels.
    {key: 'shop-list', config: {titleWords: '直营药房', listStyle: '0', dataSource: '1', ids: [301, 302], __styles: {...inset, marginTop: '0px'}}},
    heading('猜你喜欢'),
    goods({type: 'INTELLIGENT', number: 20, itemListType: 'itemDetail'}),
  ],
})

/** Every shop has this page, with its own goods. No list of pages names it. */
// oxfmt-ignore
export const shop = (): DesignPage => ({
  path: '/shops/:id/index',
  title: '店铺首页',
  widgets: [
    headline(['teal', '正品好药 执业药师把关，放心选购', 502, 1002, 703], '/health'),
    {key: 'product', config: {...header('店长推荐'), showName: true, showPrice: true, showSmallPrice: true, titleColor: TEAL,
      backgroundType: 'bgColor', bgColor: '#E6F8F6', VARIETY: varieties(602, 704, 901, 703, 1001, 605, 1203)}},
    goods({type: 'INTELLIGENT', number: 20}, 'shop-goods'),
    // This is the last widget, because the app shows the page below the shop's own header.
    {key: 'shop/shop-info', config: {__styles: card}},
  ],
})
