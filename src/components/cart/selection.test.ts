/*
 * Tests the rules for the cart's checkboxes without drawing anything. The first table checks what
 * state `boxOf` gives a checkbox for several lines, in the normal cart and while editing. The
 * second checks which changes `tick` asks for, above all when insured goods meet a second store.
 */
import {boxOf, tick} from './selection'
import type {CartGoods} from './types'

/**
 * `sameName` has its own id but the name of `a`, to show that stores are told apart by name.
 */
const shops = {a: {id: 1, name: '松果一店'}, b: {id: 2, name: '松果二店'}, sameName: {id: 3, name: '松果一店'}}
/**
 * `isSelected` is left out unless given, which counts as unticked.
 */
const line = (id: number, cartShop: CartGoods['cartShop'], more: Partial<CartGoods> = {}): CartGoods => ({
  id,
  shopId: cartShop!.id,
  shopSkuId: id,
  skuQty: 1,
  cartShop,
  ...more,
})
/**
 * These are ticked too, because insured goods restrict a tick only if they are among the selected
 * lines.
 */
const insured = {isSelected: true, validMedicalInsuranceItem: true}

const gift = line(1, shops.a, {sourceType: 'PREFERENTIAL_GIFT'})
/**
 * This line has no say in the normal cart, but counts while editing.
 */
const short = line(2, shops.a, {isEnabled: false})
const [on, off] = [line(3, shops.a, {isSelected: true}), line(4, shops.a)]

// The fifth case has the same kinds of line as the third, but `ticked` makes `short` count: one of
// two is ticked, so the box isn't checked.
test.each([
  {why: 'no lines', lines: [], box: {checked: false, disabled: true}},
  {why: 'no line that can be ticked', lines: [gift, short], box: {checked: false, disabled: true}},
  {why: 'all lines ticked that can be', lines: [gift, short, on], box: {checked: true, disabled: false}},
  {why: 'some lines ticked', lines: [on, off], box: {checked: false, disabled: false}},
  {why: 'one that lacks stock left to edit', lines: [short, on], ticked: [3], box: {checked: false, disabled: false}},
  {why: 'all ticked for editing', lines: [gift, short, off], ticked: [2, 4], box: {checked: true, disabled: false}},
])('the checkbox for several lines, with $why', ({lines, ticked: ids, box}) => {
  // Without ids the set stays `undefined`, which means the normal cart. An empty set would mean
  // editing with nothing ticked.
  expect(boxOf(lines, ids && new Set(ids))).toEqual(box)
})

const ticked = (...ids: number[]) => ids.map((id) => ({id, isSelected: true}))
const unticked = (...ids: number[]) => ids.map((id) => ({id, isSelected: false}))

// In the third case, ticking 21 would select 11, 12 and 21 from two store names, with 11 insured.
// So 11 and 12, which aren't in store 2, are to be unticked. When `on` is false the rule isn't
// applied at all.
test.each<{why: string; lines: CartGoods[]; press: Parameters<typeof tick>[1]; on?: boolean; asks: object}>([
  {
    why: 'a shop’s checkbox ticks all of its lines, also gifts and lines that can’t be ticked',
    lines: [
      line(11, shops.a),
      line(12, shops.a, {cartLineSourceDict: 'PREFERENTIAL_GIFT'}),
      line(13, shops.a, {isEnabled: false}),
      line(21, shops.b),
    ],
    press: {shopId: 1},
    asks: {changes: ticked(11, 12, 13)},
  },
  {
    why: 'goods of two stores can be ticked together if none is insured',
    lines: [line(11, shops.a, {isSelected: true}), line(21, shops.b)],
    press: {lineId: 21},
    asks: {changes: ticked(21)},
  },
  {
    why: 'with insured goods, a tick in another store unticks the first store',
    lines: [line(11, shops.a, insured), line(12, shops.a, {isSelected: true}), line(21, shops.b)],
    press: {lineId: 21},
    asks: {changes: ticked(21), others: unticked(11, 12)},
  },
  {
    why: 'two stores with the same name count as one',
    lines: [line(11, shops.a, insured), line(31, shops.sameName)],
    press: {lineId: 31},
    asks: {changes: ticked(31)},
  },
  {
    why: 'after the last insured line is unticked, two stores are allowed',
    lines: [line(11, shops.a, insured), line(21, shops.b, {isSelected: true})],
    press: {lineId: 11},
    on: false,
    asks: {changes: unticked(11)},
  },
  {
    why: 'unticking a line changes nothing else, even if two stores remain',
    lines: [line(11, shops.a, insured), line(12, shops.a, {isSelected: true}), line(21, shops.b, {isSelected: true})],
    press: {lineId: 12},
    on: false,
    asks: {changes: unticked(12)},
  },
])('$why', ({lines, press, on = true, asks}) => {
  expect(tick(lines, press, on)).toEqual({others: undefined, ...asks})
})
