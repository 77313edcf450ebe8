/*
 * Describes pages as data: a path, a title and a list of widgets, built anew on each call from the
 * helpers in parts.ts. The pages reach one another by path: a picture on /health leads to
 * /members, and an entrance there to /integral-market. On /season, the picture of 360 by 132 would
 * be 137.5 high at a width of 375, which the three areas of 125 by 137 divide side by side, in the
 * order of the tiles. On /ranking/hot, the names in rankTab and the lists VARIETY0 to VARIETY2
 * belong together by position, so they must be reordered together.
 */
import type {DesignPage} from '../../records/design'
import {
  banner,
  card,
  entrance,
  entrances,
  goods,
  header,
  heading,
  headline,
  inset,
  TEAL,
  tiles,
  toCategory,
  varieties,
} from './parts'

// oxfmt-ignore
export const season = (): DesignPage => ({
  path: '/season',
  title: '换季安心购',
  widgets: [
    {key: 'activity-share', config: {isShowShare: 'show', sharePageTitle: '换季安心购',
      sharePageThumb: banner(200, 160, ['teal', '换季安心购 常备好物低至六折', 501, 402])}},
    headline(['teal', '换季安心购 家庭常备好物，低至六折', 501, 1205, 305]),
    {key: 'map', config: {__styles: {marginLeft: '8px', marginRight: '8px', marginTop: '6px'},
      image: tiles(360, 132, [['teal', '感冒发热 备好不慌张', 102], ['blue', '鼻腔护理 呼吸更顺畅', 402], ['orange', '应季滋补 温润过换季', 604]]),
      areas: ([['感冒发热', 1], ['鼻腔护理', 4], ['应季滋补', 6]] as const).map(([title, id], place) => (
        {title, left: place * 125, top: 0, width: 125, height: 137, link: toCategory(id)}))}},
    heading('整点秒杀'),
    {key: 'multi-spikes', config: {leads: ['801', '802', '803'], __styles: {marginTop: '10px'}}},
    {key: 'list-carousel', config: {...header('换季直降 8.5 折'), autoPlay: true, bgColor: '#fff', textColor: '#fff', buttonColor: TEAL,
      VARIETY: varieties(502, 602, 705, 1201, 1404, 304)}},
    {key: 'water-sections', config: {...header('药师的常备清单', '/ranking/hot'), __styles: {...inset, marginTop: '0px'},
      VARIETY: varieties(101, 104, 201, 703, 1107, 402)}},
  ],
})

// oxfmt-ignore
export const health = (): DesignPage => ({
  path: '/health',
  title: '健康课堂',
  widgets: [
    {key: 'video', config: {video: '/sandbox/videos/sample.mp4', _rate: 16 / 9,
      poster: banner(375, 211, ['blue', '测准血压 药师教你在家测', 701])}},
    {key: 'text', config: {fontSize: 14, lineHeight: 1.6, color: '#555', __styles: {...card, padding: '12px', backgroundColor: '#fff'},
      content: '测量前静坐五分钟，袖带与心脏同高；早晚各测一次，记下读数。本页内容仅供参考，不能代替医生的诊断。'}},
    {key: 'image', config: {__styles: {marginLeft: '8px', marginRight: '8px', marginTop: '6px'},
      image: tiles(360, 100, [['teal', '家庭药箱指南 备得齐，放得对，用得安心', 1107, 1205]], '/sandbox/web/health-guide')}},
    {key: 'image', config: {__styles: {marginLeft: '8px', marginRight: '8px', marginTop: '6px'},
      image: tiles(360, 100, [['orange', '听众专享券 看完讲座，领券再下单', 701, 703]], '/apply/coupons?campaignId=825')}},
    {key: 'image', config: {__styles: {marginLeft: '8px', marginRight: '8px', marginTop: '6px'},
      image: tiles(360, 100, [['rose', '会员专区 积分、等级和大家的健康笔记', 501, 1003]], '/members')}},
    {key: 'article-center', config: {titleWords: '用药常识', ids: '1', moreNavigateUrl: '/article-center', moreColor: '#666',
      __styles: {...inset, marginTop: '0px'}}},
  ],
})

/** Links to pages for members and writers that nothing else in the app opens. */
// oxfmt-ignore
export const members = (): DesignPage => ({
  path: '/members',
  title: '会员专区',
  widgets: [
    headline(['rose', '会员专区 越用越懂你的健康账户', 501, 1003, 602]),
    entrances({row: 3, col: 3, margin: 8},
      entrance('等级权益', 'crown', 'gold', '/member-center/mine-rights'),
      entrance('积分明细', 'list-bullets', 'teal', '/member-center/points-running-account'),
      entrance('积分消耗', 'minus-circle', 'blue', '/member-center/points-running-account?type=DOWN'),
      entrance('健康豆', 'leaf', 'green', '/member-center/healthy-beans-record?enableMerchant=true&pointTypeId=2&retailFormatId=1'),
      entrance('积分商城', 'gift', 'orange', '/integral-market'),
      entrance('我的文章', 'note-pencil', 'rose', '/ugc-center'),
      entrance('文章中心', 'book-open-text', 'teal', '/article-center'),
      entrance('在线问诊', 'stethoscope', 'blue', '/requirement/create'),
      entrance('大家在聊', 'chat-circle-dots', 'violet', '/article-comment/70001?ownerId=90001'),
    ),
  ],
})

/**
 * The config names no category, because the links carry it: toCategory(3) gives /category?fId=3,
 * while an entrance has the ids in its own category field. Renaming the path means changing
 * toCategory and those entrances too.
 */
export const category = (): DesignPage => ({
  path: '/category',
  title: '全部分类',
  widgets: [{key: 'category', config: {showSearchRow: false}}],
})

// oxfmt-ignore
export const ranking = (): DesignPage => ({
  path: '/ranking/hot',
  title: '热销榜单',
  widgets: [
    headline(['orange', '热销榜单 近七天大家买得最多的', 501, 1102, 704]),
    {key: 'ranking-list', config: {rankTab: '家庭常备,营养滋补,家用仪器', colorTab: TEAL, hbColor: '#fff',
      VARIETY0: varieties(101, 102, 1102, 201, 104, 401, 303, 203, 1101, 406),
      VARIETY1: varieties(501, 502, 601, 507, 505, 602, 503, 607),
      VARIETY2: varieties(701, 703, 702, 704, 705, 708)}},
  ],
})

/**
 * The news about free delivery in schedules.ts, in 702 as well as 703, links to this path.
 */
export const stores = (): DesignPage => ({
  path: '/stores',
  title: '逛逛门店',
  widgets: [{key: 'shop-tab', config: {fontColor: TEAL}}],
})

/**
 * The goods are a fixed list of ids without a type, and the layout is left to the defaults of
 * goods. The headline shows three of the four, so a product taken off the list should leave the
 * picture too.
 */
export const pointsMall = (): DesignPage => ({
  path: '/integral-market',
  title: '积分商城',
  widgets: [
    headline(['orange', '积分当钱花 购物攒积分，好物随心兑', 1002, 1001, 1003]),
    goods({VARIETY: varieties(1001, 1002, 1003, 1006)}),
  ],
})

/**
 * The list holds no products itself: idsStr is the id of the entry in recommendations(), written
 * as a string. The three products in the headline are among the ten of that entry, which has to be
 * kept so by hand.
 */
export const inHouseMall = (): DesignPage => ({
  path: '/internal/index',
  title: '员工内购',
  widgets: [
    headline(['green', '员工内购 自家好物，全场八折', 507, 901, 1407]),
    goods({type: 'RECOMMEND', idsStr: '601'}),
  ],
})
