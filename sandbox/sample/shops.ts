import type {AreaMerchant, Shop} from '../records/shops'

const usual = {tradeType: 'NORMAL', status: 'OPEN', openTime: '08:00:00', closeTime: '21:30:00'} as const
const huangpu = {adcode: '310101', address: '上海市黄浦区'}
const store = {...usual, ...huangpu, merchantId: 31, shopType: 'O2O', selfManagement: true, minimumFee: 20_00} as const
const warehouse = {...usual, merchantId: 32, minimumFee: 0} as const

/** The stores stand around the place where a shopper counts as being until the app knows better. */
export const shops = (): Shop[] => [
  {
    ...store,
    id: 301,
    name: '松果湾药房（滨江路店）',
    shipType: ['RAPID', 'SELF'],
    shopLabel: ['PHARMACIST', 'MEDICAL_INSURANCE', 'CHRONIC_CARE'],
    detailAddress: '滨江路88号',
    mobile: '19900003001',
    geoLocation: {lat: 31.1991, lon: 121.4835},
  },
  {
    ...store,
    id: 302,
    name: '松果湾药房（梧桐里店）',
    shipType: ['CITY', 'SELF'],
    shopLabel: ['MEDICAL_INSURANCE'],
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
    shopType: 'BBC', // the cart hands a "B2C" shop's goods over as domestic ones, whatever its trade
    tradeType: 'CROSS-BORDER',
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
    name: '松果湾健康（北京）',
    domain: 'beijing.mall.example',
    organizationCode: 'BJ32',
  },
]
