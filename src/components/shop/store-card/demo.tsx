/*
 * Gives examples of both store cards, from a full record to one with hardly any data.
 */
import type {ShopRecord} from '@/api/item/shop'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {StoreCard} from '.'
import {CompactStoreCard} from './compact'

const store: ShopRecord = {
  id: 301,
  name: '松果湾药房（滨江路店）',
  logo: '/sandbox/pictures/storefront/301.svg',
  distance: 0.543,
  shipType: ['RAPID'],
  shopLabel: ['医保定点'],
  openTime: '08:00:00',
  closeTime: '21:30:00',
  shopContractMobile: '19900003001',
  pharmacistDimensionalBarcode: 'code',
  address: '上海市黄浦区',
  detailAddress: '滨江路 88 号一层',
  geoLocation: {lat: 31.1991, lon: 121.4835},
}

/**
 * Replaces only the values that strain the layout; the hours, phone and coordinates stay those of
 * `store`.
 */
const wordy: ShopRecord = {
  ...store,
  name: '松果湾大药房连锁有限公司（和晏广场地下商业街二十四小时旗舰店）',
  distance: 128.5,
  shopLabel: ['医保定点', '慢病管理', '24小时营业', '中药代煎', '新特药'],
  detailAddress: '和晏广场地下一层商业街东区 12 号（地铁四号口向北五十米）',
}

export default {
  一般: () => <StoreCard {...store} />,
  很长: () => <StoreCard {...wordy} />,
  // With no other fields the facts are blank, the pharmacist button is absent, and calling or
  // asking for directions shows a message.
  只有名字: () => <StoreCard id={302} name="梧桐里店" />,
  紧凑: () => <CompactStoreCard {...wordy} onPress={() => Toast.info('进店')} />,
} satisfies Demos
