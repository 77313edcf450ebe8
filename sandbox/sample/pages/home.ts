/*
 * Describes the home page and the two pages that its `lead-container` widget leads to, as lists of
 * widgets with their settings. Widgets stand in the order in which they are listed. The links
 * `/picks` and `/reading` in `home` must stay equal to the `path` of `picks` and `reading`. The
 * imported styles are shared objects, so the pages are meant to be copied before a session uses
 * them.
 */
import {range} from 'es-toolkit'
import type {DesignPage} from '../../records/design'
import {
  announcement,
  banners,
  entrance,
  entrances,
  header,
  inset,
  slide,
  TEAL,
  tiles,
  toCategory,
  varieties,
} from './parts'

// oxfmt-ignore
export const home = (): DesignPage => ({
  path: '/index',
  title: '首页',
  onlyOn: 'platform',
  isIndex: true,
  widgets: [
    // The button for customer service is 270 below the top of the screen. The announcement keeps the entrances below it
    // on every phone.
    banners(
      slide(['teal', '换季安心购 家庭常备好物，低至六折 立即抢购', 501, 1205, 305], '/season'),
      slide(['blue', '关爱爸妈健康 血压血糖，在家轻松测 去看看', 701, 702], toCategory(7)),
      slide(['orange', '温补好时节 枸杞两人团，七折开团 去拼团', 601, 604, 602], '/items/301/10601'),
    ),
    announcement(702),
    // These fill exactly one page, since nothing would show that there is a second one.
    entrances({margin: 8},
      entrance('感冒发热', 'thermometer', 'teal', '/category', [1]),
      entrance('肠胃消化', 'bowl-steam', 'orange', '/category', [2]),
      entrance('营养保健', 'orange-slice', 'green', '/category', [5]),
      entrance('慢病用药', 'pill', 'blue', '/category', [8]),
      entrance('全部分类', 'squares-four', 'teal', '/category'),
      entrance('热销榜单', 'fire', 'rose', '/ranking/hot'),
      entrance('逛逛门店', 'storefront', 'blue', '/stores'),
      entrance('健康课堂', 'book-open-text', 'teal', '/health'),
      entrance('领券中心', 'ticket', 'rose', '/coupons/center'),
      entrance('分销中心', 'handshake', 'orange', '/distribution/profile'),
    ),
    {key: 'flash-sale', config: {columnTitleType: 'default', showCountdown: true, borderType: '1', __styles: inset,
      activityInfo: JSON.stringify({id: 801, shopSkuIdList: ['111011', '111041', '104071', '112021'], platformChannelType: 'SERVLET'}),
      itemNum: 4, itemListType: 'horizontalScroll'}},
    {key: 'layout', config: {height: 184, structure: 'y', __styles: {marginLeft: '8px', marginRight: '8px', marginTop: '6px'},
      data: {proportion: '1:1', children: [
        {proportion: '1', images: [tiles(180, 184, [['teal', '家庭小药箱 常用的，一次备齐', 1107, 1205]], '/season')]},
        {proportion: '1:1', images: [
          tiles(180, 92, [['rose', '母婴护理 两件8.5折', 901]], toCategory(9)),
          tiles(180, 92, [['orange', '积分当钱花 好物随心兑', 1002]], '/integral-market'),
        ]},
      ]}}},
    {key: 'nearby-stores', config: {itemListType: 'horizontal', number: 3, moreLink: '/nearby-stores', __styles: {...inset, marginTop: '0px'}}},
    {key: 'live-section', config: {...header('药师直播间'), liveListType: 'twoInLine', liveIds: [1, 2], borderType: '1',
      contentShow: ['showName', 'showAnchorName'], moreTextColor: '#666', __styles: {...inset, marginTop: '0px'}}},
    {key: 'lead-container', config: {nameColor: '#333', nameChosenColor: TEAL, subNameColor: '#6E6E6E', subNameChosenColor: '#fff',
      chosenBackground: TEAL, chosenRadius: 9, category: [
        {name: '为你精选', subName: '药师推荐', link: '/picks'},
        {name: '边看边买', subName: '健康好文', link: '/reading'},
      ]}},
  ],
})

/** Categories take turns. Prescription drugs may not be advertised. */
const picked = range(1, 9).flatMap((place) =>
  [5, 7, 1, 6, 3, 10, 9, 2, 12, 14, 4, 11, 13].map((category) => category * 100 + place).filter((id) => id !== 404),
)

/**
 * `picked` runs through place 1 of all 13 categories, then place 2, up to place 8, so it begins
 * 501, 701, 101. Leaving out 404 makes 103 products from 104, far more than the `itemSize` of 20.
 * The list is made once, when the module loads.
 */
export const picks = (): DesignPage => ({
  path: '/picks',
  title: '为你精选',
  widgets: [
    {
      key: 'water-flow',
      config: {
        titleText: '大家都在买',
        titleColor: '#222',
        VARIETY: varieties(...picked),
        itemSize: 20,
        articleIdsStr: '113,116,119',
      },
    },
  ],
})

/**
 * Puts eight articles beside eight products. The two lists are set independently, so a change to
 * one doesn't alter the other.
 */
export function reading(): DesignPage {
  // `range` leaves out its end, so these are the ids 101 to 108.
  const articleIds = range(101, 109)
  // The widget gets the same articles in two forms, the string `101,102` and so on, and a list of
  // objects with an `id`. Both come from `articleIds`, which keeps them in step.
  const config = {
    goodsListTitle: '文中好物',
    articleTitle: '健康好文',
    VARIETY: varieties(701, 501, 703, 402, 1107, 502, 407, 1003),
    articleIdsStr: articleIds.join(','),
    articleList: articleIds.map((id) => ({id})),
  }
  return {path: '/reading', title: '边看边买', widgets: [{key: 'goods-article-list', config}]}
}
