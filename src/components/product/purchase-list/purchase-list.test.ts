/*
 * Runs the quantity rules and the stored list directly, without rendering a card. Quantities pass
 * through `getRule` into `stepUp` or `toSellable`. The list tests write through
 * `updatePurchaseList` and `removeLines`, then compare what `getPurchaseList` returns with the raw
 * texts under one user's two storage keys. These keys outlive a single test, so each list test
 * first clears or overwrites what it depends on.
 */
import {storage} from '@/platform/storage'
import {qualityLimitOf} from './quality-limit'
import {getRule, stepUp, toSellable} from './rule'
import {getPurchaseList, removeLines, updatePurchaseList} from './stored-list'

const USER = 5
const LIST = `hasAddedShoppingList_${USER}`
const TOTAL = `shoppingListTotalCount_${USER}`

// In the third case the first press jumps from 0 to the minimum 2, then steps of 3 give 5 and 8.
// Another step would give 11, above the limit of 10, so 8 stays.
test.each([
  {item: {}, presses: [1, 2, 3]},
  {item: {sku: {adjustStep: 0.1}}, presses: [0.1, 0.2, 0.3]},
  {item: {sku: {adjustStep: 3}, minLimitQty: 2, maxLimitQty: 10}, presses: [2, 5, 8, 8]},
  {item: {sku: {adjustStep: 3}, maxLimitQty: 10}, presses: [3, 6, 9, 9]},
])('presses on "+" for $item lead to $presses', ({item, presses}) => {
  let held = 0
  expect(presses.map(() => (held = stepUp(held, getRule(item))))).toEqual(presses)
})

// 4 moves up to 6, the next multiple of 3. 2.1 is exactly 7 steps of 0.3, although the
// floating-point quotient lies slightly above 7, so it must not move up to 2.4.
test.each([
  {item: {sku: {adjustStep: 3}}, typed: 4, sold: 6},
  {item: {sku: {adjustStep: 0.3}}, typed: 2.1, sold: 2.1},
  {item: {minLimitQty: 3}, typed: 1, sold: 0},
])('$typed typed for $item is sold as $sold', ({item, typed, sold}) => {
  expect(toSellable(typed, getRule(item))).toBe(sold)
})

const entry = (shopItemId: number, skuQty: number) => ({shopId: 1, shopItemId, skuQty})

test('changes of several cards at the same time are all stored', async () => {
  await storage.removeMultiple([LIST, TOTAL])
  // All four calls start before any has finished. SKU 1 comes twice: its last quantity wins, but
  // it keeps its first place in the list.
  await Promise.all(
    [entry(1, 2), entry(2, 0.1), entry(3, 0.2), entry(1, 1)].map((one) => updatePurchaseList(USER, one)),
  )
  expect(await getPurchaseList(USER)).toEqual([entry(1, 1), entry(2, 0.1), entry(3, 0.2)])
  expect(await storage.get(TOTAL)).toBe('1.3')
})

test('a SKU whose id was stored both as a number and as a text has one line with its last quantity', async () => {
  const asText = {...entry(1, 3), shopItemId: '1'}
  await storage.set(LIST, JSON.stringify([entry(1, 2), entry(2, 1), asText]))
  expect(await getPurchaseList(USER)).toEqual([asText, entry(2, 1)])
})

test('a stored list that can’t be read is replaced by the next change', async () => {
  await storage.setMultiple([
    [LIST, '[{"shopId":'],
    [TOTAL, '7'],
  ])
  // The stale total of 7 plays no part later: each write adds up the list anew, which gives 2.
  expect(await getPurchaseList(USER)).toEqual([])
  await updatePurchaseList(USER, entry(1, 2))
  expect(await getPurchaseList(USER)).toEqual([entry(1, 2)])
  expect(await storage.get(TOTAL)).toBe('2')
})

test('only ordered items leave the list, and not those of another store', async () => {
  await storage.removeMultiple([LIST, TOTAL])
  const elsewhere = {...entry(3, 0.5), shopId: 2}
  for (const one of [entry(1, 2), entry(2, 3), elsewhere]) await updatePurchaseList(USER, one)
  const lineOf = (shopId: number, id: number) => ({shop: {id: shopId}, skuShopRelation: {id}})

  // SKU 3 is on the list for store 2 only, so the line for store 1 matches nothing. 3 + 0.5
  // remain.
  await removeLines(USER, [lineOf(1, 1), lineOf(1, 3)])
  expect(await getPurchaseList(USER)).toEqual([entry(2, 3), elsewhere])
  expect(await storage.get(TOTAL)).toBe('3.5')

  await removeLines(USER, [lineOf(1, 2), lineOf(2, 3)])
  // An empty list deletes its key instead of storing `[]`.
  expect(await storage.get(LIST)).toBeNull()
})

// The last refusal decides, even after a different one, and every line with that same flag is
// named: B and D for "RED".
test.each([
  {flags: ['YELLOW', 'GREEN'], flag: 'YELLOW', about: 'A'},
  {flags: ['YELLOW', 'RED', 'YELLOW', 'RED'], flag: 'RED', about: 'B\nD'},
  {flags: ['RED', 'NO_ADULT'], flag: 'NO_ADULT', about: 'B'},
  {flags: ['NO_ADULT', 'LIMIT_REACHED:限购', null], flag: 'LIMIT_REACHED:限购', about: 'B'},
])('lines with the flags $flags count as $flag together', ({flags, ...limit}) => {
  const lines = flags.map((qualityLimitFlag, place) => ({qualityLimitFlag, name: 'ABCD'[place]}))
  expect(qualityLimitOf(lines, ({name}) => name)).toEqual(limit)
})
