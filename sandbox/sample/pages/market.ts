import type {DesignPage} from '../../records/design'
import {card, entrance, goods, header, heading, headline, inset, TEAL, varieties} from './parts'

// oxfmt-ignore
export const market = (): DesignPage => ({
  path: '/index',
  title: '送药上门',
  onlyOn: 'areas',
  isIndex: true,
  widgets: [
    {key: 'image-group', config: {imageType: 'carousel', isLaunchSchedule: '1', launchScheduleId: 701, listHeight: 140, carouselSlider: 4}},
    {key: 'lead', config: {col: 1, textColor: '#333', bgSelBtn: 'bgColor', bgColor: '#fff', __styles: card, leads: [
      entrance('退烧止痛', 'thermometer', 'teal', '/category', [1]),
      entrance('肠胃不适', 'bowl-steam', 'orange', '/category', [2]),
      entrance('外伤消毒', 'bandaids', 'rose', '/category', [11]),
      entrance('眼耳鼻喉', 'eye', 'blue', '/category', [4]),
      entrance('全部分类', 'squares-four', 'teal', '/category'),
    ]}},
    {key: 'multi-coupon', config: {couponList: [821, 822, 823], listType: '多张优惠券', rows: 3, lineSpacing: 8, radius: 8,
      bgSelBtn: 'bgColor', bgColor: '#FFEDE0', moreLink: '/coupons/center', __styles: inset}},
    {key: 'sections-popular', config: {...header('家中常备', '/ranking/hot'), itemInLine: '3', itemSize: 12, __styles: card,
      VARIETY: varieties(101, 102, 104, 201, 203, 1102, 303, 401, 406, 1108, 1205, 501)}},
    {key: 'shop-list', config: {titleWords: '附近药房', listStyle: '0', dataSource: '0', __styles: {...inset, marginTop: '0px'}}},
    heading('附近的人都在买'),
    goods({type: 'INTELLIGENT', number: 20}),
  ],
})

/** Every shop has this one, with its own goods. No list names it. */
// oxfmt-ignore
export const shop = (): DesignPage => ({
  path: '/shops/:id/index',
  title: '店铺首页',
  widgets: [
    {key: 'shop/shop-info'},
    headline(['teal', '正品好药 执业药师把关，放心选购', 502, 1002, 703], '/health'),
    {key: 'product', config: {...header('店长推荐'), showName: true, showPrice: true, showSmallPrice: true, titleColor: TEAL,
      backgroundType: 'bgColor', bgColor: '#E6F8F6', VARIETY: varieties(501, 701, 304, 503, 704, 602, 1203)}},
    goods({type: 'INTELLIGENT', number: 20}, 'shop-goods'),
  ],
})
