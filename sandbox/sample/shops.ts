/*
 * Builds the shops of the sample and the merchants that serve each city. A shop starts from the
 * values that its kind has in common and then states its own, and a later key wins over a spread
 * one. Some shops also get a category tree of their own, worked out from a table of names. The
 * exported functions build the lists anew on each call, because sessions must not share a record.
 */
import type {AreaMerchant, Shop} from '../records/shops'
import {pharmacistOf} from './pharmacists'

/**
 * "as const" keeps the literal types, so that a value such as 'OPEN' still fits a union after the
 * spread.
 */
const usual = {tradeType: 'NORMAL', status: 'OPEN', openTime: '08:00:00', closeTime: '21:30:00'} as const
const huangpu = {adcode: '310101', address: '上海市黄浦区'}
/**
 * Keep these values flat. A spread copies only the top level, so an array or object in here would
 * be the same one in every session.
 */
const store = {
  ...usual,
  ...huangpu,
  merchantId: 31,
  shopType: 'O2O',
  selfManagement: true,
  minimumFee: 20_00,
  rapidStartTime: '08:30',
  rapidEndTime: '21:00',
} as const
/**
 * Has no shopType and no address, so each shop that spreads it has to state them.
 */
const warehouse = {...usual, merchantId: 32, minimumFee: 0} as const

/**
 * Category name, then the name of its part, then the ids of the general categories that the part
 * shows. The order of the keys decides the ids of the shop's own categories, so a new entry
 * belongs at the end.
 */
type Shelves = Record<string, Record<string, number[]>>

/** The first store has its own categories. 3011 is one of them, and 30111 a part of it. */
// oxfmt-ignore
const shelves: Shelves = {
  家庭药箱: {感冒发热: [1], 肠胃不适: [2], 皮肤外用: [3], 眼耳鼻喉: [4]},
  慢病用药: {心脑血管: [5081], 血糖与尿酸: [5082]},
  营养滋补: {维生素与钙: [5051], 膳食补充: [5052], 人参枸杞: [5061], 养生茶饮: [5062], 氨糖护骨: [5121]},
  器械护理: {血压血糖仪: [5071], 理疗护理: [5072], 口罩消毒: [5111], 伤口护理: [5112], 贴膏与护具: [5122]},
  母婴口腔: {宝宝护理: [5091], 孕期与产后: [5092], 口腔护理: [10]},
  草本与控糖: {草本饮片: [13], 控糖食品: [14]},
}

/**
 * Returns a flat list in which parentId links a part to its category. In shop 301 the sixth
 * category is 3016 and its second part 30162. Nine entries fit on a level: an eleventh category
 * would get 3021, which is the first id of shop 302.
 */
const ownCategories = (shopId: number, shelves: Shelves) =>
  Object.entries(shelves).flatMap(([name, parts], index) => {
    const id = shopId * 10 + index + 1
    // The table of shelves is made once for all sessions, so the id lists in it are copied.
    // Without the copy two sessions would hold the same array, and the test of the sample would
    // fail.
    const children = Object.entries(parts).map(([name, categoryIds], place) => ({
      id: id * 10 + place + 1,
      name,
      parentId: id,
      categoryIds: [...categoryIds],
    }))
    // The category itself lists no general categories, only its parts do.
    return [{id, name, categoryIds: []}, ...children]
  })

/** The stores are near the default location, where shoppers are taken to be until the app knows better. */
export const shops = (): Shop[] => [
  {
    ...store,
    id: 301,
    name: '松果湾药房（滨江路店）',
    shipType: ['RAPID', 'SELF'],
    shopLabel: ['PHARMACIST', 'MEDICAL_INSURANCE', 'CHRONIC_CARE'],
    desc: '松果湾药房（滨江路店）开在滨江路与梧桐里的路口，营业面积约 180 平方米，备有常用药品、医疗器械和营养滋补品两千余种。店内执业药师全天在岗，可以帮您核对处方、讲解用法，也可以为长期服药的顾客建立用药档案、按时提醒复购。三公里内由骑手送货，一般 30 分钟送达；冷链药品使用保温箱单独配送。每周三上午免费测量血压和血糖，欢迎带着家里的老人一起来。',
    pharmacists: [
      pharmacistOf(301),
      {name: '沈嘉禾', licence: 'ZY0031002026', profile: '执业中药师，熟悉草本饮片的鉴别与煎煮，擅长四季调理。'},
    ],
    customerService: [{name: '小松', profile: '订单、配送和退换问题都可以找我，每天 8:30 到 21:00 在线。'}],
    categories: ownCategories(301, shelves),
    detailAddress: '滨江路88号',
    mobile: '19900003001',
    geoLocation: {lat: 31.1991, lon: 121.4835},
  },
  {
    ...store,
    id: 302,
    payChannels: ['ALLIN_ALIPAY', 'ALLIN_WECHATPAY', 'MOCKPAY'],
    name: '松果湾药房（梧桐里店）',
    shipType: ['CITY', 'SELF'],
    shopLabel: ['MEDICAL_INSURANCE'],
    desc: '社区里的小药房，药品、器械和日用护理都有，支持医保结算。',
    customerService: [{name: '阿桐'}],
    detailAddress: '梧桐里16号',
    mobile: '19900003002',
    geoLocation: {lat: 31.2107, lon: 121.4702},
  },
  {
    ...warehouse,
    id: 303,
    name: '松果湾健康旗舰店',
    shopType: 'B2C',
    shipType: ['EXPRESS'],
    desc: '松果湾自营，仓库直接发货。满 69 元包邮，下单后 24 小时内发出，节假日不休。',
    customerService: [{name: '小松', profile: '发货、物流和售后问题都可以找我。'}],
    shopLabel: [],
    selfManagement: true,
    adcode: '310112',
    address: '上海市闵行区',
    detailAddress: '云栖仓储园 3 号库',
    mobile: '19900003003',
    geoLocation: {lat: 31.1208, lon: 121.3866},
  },
  {
    ...warehouse,
    id: 304,
    name: '松果湾海外专营店',
    desc: '商品从保税仓发出，清关后由快递送达，一般需要 5 到 7 天。',
    shopType: 'BBC', // The cart would treat the goods of a "B2C" shop as domestic ones.
    tradeType: 'CROSS-BORDER',
    categories: ownCategories(304, {海外营养: {鱼油与辅酶: [5052]}}),
    shipType: ['EXPRESS'],
    shopLabel: [],
    selfManagement: false,
    adcode: '310115',
    address: '上海市浦东新区',
    detailAddress: '东澜保税园 7 号库',
    mobile: '19900003004',
    geoLocation: {lat: 31.3342, lon: 121.6018},
  },
  {
    ...store,
    id: 305,
    name: '松果湾药房（南塘店）',
    status: 'CLOSE',
    shipType: ['RAPID', 'SELF'],
    shopLabel: [],
    detailAddress: '南塘街 52 号',
    mobile: '19900003005',
    geoLocation: {lat: 31.2036, lon: 121.4688},
  },
  {
    ...store,
    id: 306,
    name: '松果湾药房（和晏广场店）',
    shopType: 'POS',
    minimumFee: 0,
    shipType: [],
    shopLabel: [],
    detailAddress: '和晏广场地下一层 12 号',
    mobile: '19900003006',
    geoLocation: {lat: 31.2029, lon: 121.4776},
  },
]

/**
 * The merchantIds tie a city to shops by their merchantId. The first entry covers both merchants
 * and so all shops above, the second only merchant 32, which has shops 303 and 304.
 */
export const areaMerchants = (): AreaMerchant[] => [
  {
    id: 41,
    cityId: 310100,
    merchantId: 31,
    merchantIds: [31, 32],
    name: '松果湾药房（上海）',
    domain: 'shanghai.mall.example',
    organizationCode: 'SH31',
  },
  {
    id: 42,
    cityId: 110100,
    merchantId: 32,
    merchantIds: [32],
    name: '松果湾健康',
    domain: 'beijing.mall.example',
    organizationCode: 'BJ32',
  },
]
