/*
 * Checks the plain functions on order lines: how rewards are grouped, how quantities are written,
 * and which specification joins the name. Values from each table row also fill the test's title.
 */
import type {TradeOrderLine} from '@/api/trade/order'
import {groupRewards, orderLineNameOf, quantityOf, shortDeliveryOf} from './facts'

/**
 * Turns "N G E" into lines with the ids 0, 1 and 2, so that groups can be compared by id alone.
 */
const lines = (types: string): TradeOrderLine[] =>
  types.split(' ').map((type, id) => ({id, businessType: {N: 'NORMAL', G: 'GIFT', E: 'EXCHANGE'}[type] ?? null}))

// A gift and an exchange may share a frame, but a normal line between two gifts splits them.
test.each([
  {types: 'N G G N', frames: [[0], [1, 2], [3]]},
  {types: 'N G E', frames: [[0], [1, 2]]},
  {types: 'G N G', frames: [[0], [1], [2]]},
  {types: 'N N', frames: [[0], [1]]},
])('lines of the types $types are grouped as $frames', ({types, frames}) => {
  expect(groupRewards(lines(types)).map((group) => group.map(({id}) => id))).toEqual(frames)
})

const berries = {skuName: '枸杞', businessType: 'WEIGH', marketingUnit: 'kg'}

// The delivered weight is null if it equals the ordered one, if it is 0, if the shop isn't O2O, or
// if the goods aren't sold by weight.
test.each([
  {line: {tradeQty: 2, deliveredQty: 1.5, shopType: 'O2O', shopSku: berries}, ordered: '2kg', delivered: '1.5kg'},
  {line: {tradeQty: 2, deliveredQty: 2, shopType: 'O2O', shopSku: berries}, ordered: '2kg', delivered: null},
  {line: {tradeQty: 2, deliveredQty: 0, shopType: 'O2O', shopSku: berries}, ordered: '2kg', delivered: null},
  {line: {tradeQty: 1.23456, deliveredQty: 1, shopType: 'B2C', shopSku: berries}, ordered: '1.235kg', delivered: null},
  {line: {tradeQty: 3, deliveredQty: 1, shopType: 'O2O', shopSku: {}}, ordered: 'x3', delivered: null},
])('of $ordered ordered, the smaller delivered weight is $delivered', ({line, ordered, delivered}) => {
  expect(quantityOf(line)).toBe(ordered)
  expect(shortDeliveryOf({id: 1, ...line})).toBe(delivered)
})

// The specification of `shopItem` wins over the one of the sku.
test.each([
  {sku: {skuName: '感冒灵', specification: '10袋', shopItem: {specification: '9袋'}}, name: '感冒灵9袋'},
  {sku: {skuName: '感冒灵', specification: '10袋'}, name: '感冒灵10袋'},
  {sku: {skuName: '感冒灵'}, name: '感冒灵'},
])('the name with its specification is $name', ({sku, name}) =>
  expect(orderLineNameOf({id: 1, shopSku: sku})).toBe(name),
)
