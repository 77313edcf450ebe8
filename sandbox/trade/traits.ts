import {MEDICINE_TYPE} from '@/constants/item'
import {isOverTheCounter, needsPrescription} from '@/utils/medicine'
import type {Product} from '../records/goods'

/** The first pattern that fits a product's name decides the trait. */
const patterns: Record<string, [value: string, pattern: RegExp][]> = {
  剂型: [
    ['胶囊', /胶囊/],
    ['片剂', /片(（.+）)?$/],
    ['颗粒散剂', /颗粒|散$|粉$/],
    ['口服液体', /口服|混悬液|含漱液/],
    ['软膏乳霜', /软膏|乳膏|霜|凝胶|乳胶剂|护臀膏|润肤乳/],
    ['贴剂', /贴(（.+）)?$/],
    ['喷雾滴剂', /喷|滴/],
  ],
  适用人群: [
    ['儿童', /儿童|小儿|宝宝|婴儿/],
    ['孕产妇', /孕|产妇/],
    ['中老年', /中老年/],
    ['成人', /.*/],
  ],
}

function classOf({medicineType}: Product) {
  if (needsPrescription(medicineType)) return '处方药'
  if (isOverTheCounter(medicineType)) return '非处方药'
  return medicineType === MEDICINE_TYPE.herbs ? '中药饮片' : undefined
}

/** The search page filters by these traits, besides brands and categories. The app writes them like this: "剂型:胶囊". */
export function traitsOf(product: Product) {
  const {name, itemType} = product
  if (itemType !== 'COMMON') return []
  const byName = Object.entries(patterns).map(([group, values]) => [
    group,
    values.find(([, text]) => text.test(name))?.[0],
  ])
  return [...byName, ['药品类别', classOf(product)]].flatMap(([group, value]) => (value ? `${group}:${value}` : []))
}
