/*
 * Picks a brand for a product from the makers that serve its category, so that the same product
 * gets the same brand each time.
 */
import type {Brand} from '../records/goods'

const makers: [name: string, categoryIds: number[]][] = [
  ['松果湾', [5, 11, 14, 15]],
  ['鹿鸣谷制药', [1, 2, 8]],
  ['青梧药业', [1, 3, 4, 8]],
  ['岚溪堂', [1, 2, 6, 13]],
  ['禾渡生物', [2, 5, 12]],
  ['小云朵', [3, 9]],
  ['拾光医疗', [7, 11]],
  ['朗屿仪器', [4, 7, 12]],
  ['洁屿', [9, 10]],
  ['一叶白', [3, 10]],
  ['远山本草', [6, 13]],
  ['麦小谷', [5, 14]],
]
/**
 * Ids follow the order of the makers, so a new one belongs at the end.
 */
const brands = makers.map(([name, categoryIds], index) => ({brand: {id: 701 + index, name}, categoryIds}))

export function brandOf(productId: number, categoryId: number): Brand {
  // Category 1 has three makers, and 101 % 3 is 2, so product 101 gets the third. A category
  // without makers would throw below.
  const own = brands.filter(({categoryIds}) => categoryIds.includes(categoryId))
  return {...own[productId % own.length].brand} // The record is copied, since sessions must share nothing.
}
