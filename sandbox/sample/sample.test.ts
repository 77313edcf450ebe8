/** @jest-environment node */
import {sampleData} from '.'
import {goodsOf} from '../trade/goods'
import {descriptionOf} from '../views/description'

/**
 * Both calls of sampleData below get this one time, so that the records are compared for identity
 * and not for their dates.
 */
const NOW = Date.UTC(2026, 5, 14)
const data = sampleData(NOW)
const allGoods = Object.keys(data.shopSkus).map((id) => goodsOf(data, id))

/**
 * Collects an object or array and, by recursion, every record below it. Primitives and null add
 * nothing. A record that is reached twice is listed twice, and a cycle would never end.
 */
function recordsIn(value: unknown): object[] {
  return value && typeof value === 'object' ? [value, ...Object.values(value).flatMap(recordsIn)] : []
}

test('two sessions share no record, or one would see what the other changes', () => {
  const ours = new Set(recordsIn(data))
  expect(recordsIn(sampleData(NOW)).filter((record) => ours.has(record))).toEqual([])
})

test('the categories, products and gifts that a sample names exist', () => {
  const skuIds = allGoods.map(({sku}) => sku.id)
  for (const {id, categoryIds} of Object.values(data.products)) {
    // The id is compared only so that a failure names the product. An unknown category throws
    // here, at .level.
    expect([id, categoryIds?.map((one) => data.categories[one].level)]).toEqual([id, [1, 2, 3]])
  }
  for (const campaign of Object.values(data.campaigns)) {
    expect(campaign.productIds.filter((id) => !data.products[id])).toEqual([])
    if ('giftSkuIds' in campaign) expect(skuIds).toEqual(expect.arrayContaining(campaign.giftSkuIds))
  }
})

test('pictures in descriptions have short addresses, or Firefox refuses them', () => {
  const texts = Object.values(data.products).flatMap(descriptionOf)
  const pictures = texts.flatMap((text) => text.split('"')).filter((part) => part.startsWith('/sandbox/'))
  // Without this, the next check would pass on an empty list.
  expect(pictures.length).toBeGreaterThan(0)
  expect(pictures.filter((path) => path.length > 512)).toEqual([])
})

test('a piece never costs more in a larger pack', () => {
  const dearer = allGoods.filter(({product, sku, shopItem, shopSku}) => {
    // Splits off the last number: "0.5g*24片" becomes "0.5g*", 24 and "片". The first group is lazy,
    // or it would take the 2 as well. Packs are compared only if the rest of the text is equal.
    const [first, own] = [product.skus[0], sku].map(({specification}) => specification.match(/^(.*?)(\d+)(\D*)$/))
    if (!first || !own || first[1] + first[3] !== own[1] + own[3]) return false
    return shopSku.price / Number(own[2]) > data.shopSkus[shopItem.shopSkuIds[0]].price / Number(first[2])
  })
  expect([...new Set(dearer.map(({sku}) => sku.id))]).toEqual([])
})
