/*
 * Sample products for trying out cards, where each variant is spread from one of two base items
 * and states only what differs from it. A spread replaces a field as a whole, so a variant that
 * sets `campaigns` loses those of its base.
 */
import type {FrontItem} from '@/api/item/search'

export const usual: FrontItem = {
  id: 10101,
  shopId: 301,
  defaultSkuId: 101011,
  merchantId: 31,
  itemName: '布洛芬缓释胶囊',
  specification: '0.3g×24粒',
  advertise: '换季家中常备',
  mainImage: '/sandbox/pictures/product/box-101.svg',
  salePrc: 22.8,
  lowPrc: 22.8,
  originalPrc: 28,
  pointPrc: 228,
  inStock: 1,
  availableQuantity: 260,
  inventory: 260,
  medicineType: '2',
  distributeMode: ['RAPID'],
  shopName: '松果湾药房（滨江路店）',
}

/**
 * Whatever isn't listed here, such as the stock, the shop and `defaultSkuId`, stays as in `usual`.
 */
export const long: FrontItem = {
  ...usual,
  id: 10706,
  itemName: '家用医疗级智能静音便携式制氧机 含加湿杯、鼻氧管与备用滤芯',
  specification: '5升机',
  advertise: '大屏幕，长辈也看得清，两年质保，只换不修',
  mainImage: '/sandbox/pictures/product/monitor-706.svg',
  medicineType: '1',
  salePrc: 12999,
  lowPrc: 12999,
  originalPrc: 15999,
  pointPriceType: 'POINT_CASH',
  pointPrc: 98000,
  cashPrc: 3199.5,
  campaigns: [{playType: 'COUPON', playTags: '满9999减1000'}, {playTags: '2件8.5折'}],
}

/**
 * The span covers any present time, so the demo campaign doesn't run out.
 */
const running = {campaignStartAt: 1, campaignEndAt: Number.MAX_SAFE_INTEGER}
/**
 * With 11699 on `long`, this one entry replaces both the coupon and the discount.
 */
const forMembers = (memberPrice: number) => [{playType: 'MEMBERBENEFITS', memberPrice}]

/** For the gallery: items with everything that a card may have to show. */
export const demoItems: FrontItem[] = [
  usual,
  long,
  {...usual, id: 3, medicineType: '4', isDtp: true, validMedicalInsuranceItem: true, advertise: ''},
  {
    ...usual,
    id: 4,
    itemName: '棉签',
    specification: '',
    originalPrc: 0,
    inStock: 0,
    inventory: 0,
    availableQuantity: 0,
  },
  {...usual, id: 5, campaigns: forMembers(19.8), commerceType: 'CROSS_BORDER_COMMERCE_BONDED', medicineType: '1'},
  {...long, id: 6, campaigns: forMembers(11699)},
  {...usual, id: 7, ...running, playType: 'SECKILL', discountPrice: 13.68},
]
