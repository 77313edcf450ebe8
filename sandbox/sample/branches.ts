/*
 * Expands a compact table of smaller stores into full shop records. A row holds only what differs
 * between stores, while `branches` adds the shared fields and derives the merchant, the
 * pharmacists and the phone number. `goods.ts` reads `branchIds` and `everydayGoods` to list those
 * products in these stores as well as in the three usual shops.
 */
import type {Shop} from '../records/shops'
import {pharmacistOf} from './pharmacists'

/**
 * The columns are read by position in `branches`, so their order must be the same in both places.
 * The latitude comes before the longitude.
 */
type Row = [
  id: number,
  name: string,
  adcode: string,
  address: string,
  detailAddress: string,
  lat: number,
  lon: number,
  shipType: 'RAPID' | 'CITY',
  shopLabel: Shop['shopLabel'],
]

// The smaller stores. None delivers to the default location, since the goods on the front pages should come from the
// stores 301 and 302.
// oxfmt-ignore
const rows: Row[] = [
  [311, '云锦里店', '310104', '上海市徐汇区', '云锦里 21 号', 31.19, 121.4472, 'RAPID', ['MEDICAL_INSURANCE']],
  [312, '银杏坊店', '310104', '上海市徐汇区', '银杏坊 8 号一层', 31.2039, 121.4488, 'RAPID', ['PHARMACIST', 'MEDICAL_INSURANCE']],
  [313, '福宁里店', '310101', '上海市黄浦区', '福宁里 135 号', 31.2228, 121.4892, 'CITY', ['MEDICAL_INSURANCE', 'CHRONIC_CARE']],
  [314, '晴雨巷店', '310106', '上海市静安区', '晴雨巷 47 号', 31.2345, 121.4593, 'CITY', []],
  [315, '望江台店', '310101', '上海市黄浦区', '望江台 3 号一层', 31.2309, 121.4929, 'RAPID', ['PHARMACIST', 'CHRONIC_CARE']],
  [316, '芦苇荡店', '310115', '上海市浦东新区', '芦苇荡 260 号', 31.1887, 121.5244, 'CITY', ['MEDICAL_INSURANCE']],
  [317, '龙眠渡店', '310104', '上海市徐汇区', '龙眠渡 19 号', 31.168, 121.4519, 'CITY', ['MEDICAL_INSURANCE']],
  [318, '东岸店', '310115', '上海市浦东新区', '东岸街 88 号一层', 31.2246, 121.5202, 'RAPID', ['PHARMACIST', 'MEDICAL_INSURANCE', 'CHRONIC_CARE']],
  [319, '小榆树店', '310105', '上海市长宁区', '小榆树街 62 号', 31.2156, 121.4246, 'CITY', []],
  [320, '听涛店', '310115', '上海市浦东新区', '听涛街 501 号', 31.2354, 121.5328, 'CITY', ['MEDICAL_INSURANCE']],
  [321, '鹿鸣坊店', '310109', '上海市虹口区', '鹿鸣坊 16 号', 31.2534, 121.496, 'RAPID', ['CHRONIC_CARE']],
  [322, '浦锦园店', '310112', '上海市闵行区', '浦锦园 5 号商铺', 31.1285, 121.4708, 'CITY', ['PHARMACIST']],
  [323, '苏堤北店', '310107', '上海市普陀区', '苏堤北街 230 号', 31.2417, 121.4204, 'CITY', ['MEDICAL_INSURANCE']],
  [324, '纸鸢里店', '310110', '上海市杨浦区', '纸鸢里 77 号', 31.2758, 121.5296, 'CITY', ['MEDICAL_INSURANCE']],
  [325, '银杏里店', '110105', '北京市朝阳区', '银杏里 12 号', 40.0017, 116.4865, 'RAPID', ['PHARMACIST', 'MEDICAL_INSURANCE']],
  [326, '槐荫店', '110105', '北京市朝阳区', '槐荫街 90 号一层', 40.0044, 116.4654, 'RAPID', ['MEDICAL_INSURANCE']],
  [327, '晴川店', '110105', '北京市朝阳区', '晴川街 31 号', 39.9837, 116.4982, 'CITY', ['CHRONIC_CARE']],
]

/** The stores in this district belong to another merchant, so that Shanghai has two whose cards can be opened. */
const EAST_BANK = '310115'

/**
 * Codes that start with 31 give merchant 31, except 310115: store 311 (310104) gets 31, while 316
 * (310115) and 325 (110105) get 32. The label PHARMACIST decides whether the store has a
 * pharmacist. The id completes the phone number, so 311 gives 19900003311, and an id of three
 * digits keeps it at eleven. The labels are copied, so that changing a record doesn't change the
 * table.
 */
export const branches = (): Shop[] =>
  rows.map(([id, name, adcode, address, detailAddress, lat, lon, shipType, shopLabel]) => ({
    id,
    merchantId: adcode.startsWith('31') && adcode !== EAST_BANK ? 31 : 32,
    name: `松果湾药房（${name}）`,
    shopType: 'O2O',
    tradeType: 'NORMAL',
    status: 'OPEN',
    shipType: [shipType, 'SELF'],
    shopLabel: [...shopLabel],
    selfManagement: true,
    minimumFee: 20_00,
    rapidStartTime: '09:00',
    rapidEndTime: '20:30',
    pharmacists: shopLabel.includes('PHARMACIST') ? [pharmacistOf(id)] : [],
    openTime: '08:30:00',
    closeTime: '21:00:00',
    adcode,
    address,
    detailAddress,
    mobile: `19900003${id}`,
    geoLocation: {lat, lon},
  }))

/**
 * In `goods.ts` these ids come after the three usual shops, and so get no price factor of their
 * own. They also go into the ids of shop items: product 104 in store 311 is 110104.
 */
export const branchIds = rows.map(([id]) => id)

/**
 * Product ids, so 104 is the fourth product of category 1. A product that names its own shops in
 * `goods.ts` ignores this list.
 */
export const everydayGoods = [104, 109, 110, 201, 202, 203, 206, 401, 402, 406, 504, 508]
