/** @jest-environment node */
import {sampleData} from '../sample'
import {DAY} from '../time'
import {goodsOf} from './goods'
import {price, type Choices} from './price'

/**
 * Months count from 0, so this is midnight UTC on 14 June 2026. The sample data and the prices
 * both take this moment, so the results don't depend on the day of the run.
 */
const NOW = Date.UTC(2026, 5, 14)

const open: Choices = {mall: 'public'}
const paying: Choices = {mall: 'public', isPayingMember: true}
const staff: Choices = {mall: 'in-house'}

// Each pack costs ¥100 in its shop. Product 502 is reduced to 85%, 1101 has a flash sale at 60%, and the one of 1102
// hasn't begun. Groups buy 601 at 70%.
test.each([
  {why: 'no reduction', id: 101011, choices: open, unit: {price: 100_00}},
  {why: 'a running campaign', id: 105021, choices: open, unit: {price: 85_00, reason: 'campaign'}},
  {why: 'a campaign that is over', id: 105021, choices: open, days: 15, unit: {price: 100_00}},
  {why: 'a campaign that is to come', id: 111021, choices: open, unit: {price: 100_00}},
  {why: "the members' price is not for others", id: 101011, memberPrice: 90_00, choices: open, unit: {price: 100_00}},
  {why: 'a member pays less', id: 105021, memberPrice: 80_00, choices: paying, unit: {price: 80_00, reason: 'member'}},
  {why: 'a member pays no more than others', id: 105021, memberPrice: 90_00, choices: paying, unit: {price: 85_00}},
  {why: 'staff pay less', id: 105021, choices: staff, unit: {price: 80_00, reason: 'in-house'}},
  {why: 'staff can’t join a group', id: 106011, choices: staff, unit: {price: 80_00, reason: 'in-house'}},
  {why: 'staff pay no more than others', id: 111011, choices: staff, unit: {price: 60_00}},
  {
    why: 'a prescription drug is never reduced',
    id: 108011,
    memberPrice: 1,
    choices: {...paying, ...staff},
    unit: {price: 100_00},
  },
  {why: 'a gift card is never reduced', id: 315021, choices: staff, unit: {price: 100_00}},
])('price: $why', ({id, memberPrice, choices, days = 0, unit}) => {
  const goods = goodsOf(sampleData(NOW), id)
  // Rows without a memberPrice assign undefined here, which wipes whatever member price the sample
  // has.
  Object.assign(goods.shopSku, {price: 100_00, memberPrice})
  // Only the clock moves by these days, while the data stays as it was built for NOW. Rows that
  // give no reason leave the reason unchecked.
  expect(price([{goods, quantity: 1}], choices, NOW + days * DAY).lines[0].unit).toMatchObject(unit)
})

test('amounts are whole fen, even for goods by weight, and add up', () => {
  const data = sampleData(NOW)
  // 0.3 of this is 999.9 fen, which has to round to 10_00.
  data.shopSkus[113011].price = 33_33
  const lines = [
    {goods: goodsOf(data, 113011), quantity: 0.3},
    {goods: goodsOf(data, 101011), quantity: 3},
  ]
  // The total is the sum of the rounded lines: 10_00 + 68_40 = 78_40.
  expect(price(lines, open, NOW)).toMatchObject({lines: [{amount: 10_00}, {amount: 68_40}], amount: 78_40})
})

test('the points mall takes points and cash, and refuses goods without a price in points', () => {
  const data = sampleData(NOW)
  const two = (id: number) => price([{goods: goodsOf(data, id), quantity: 2}], {mall: 'points'}, NOW)
  // Both numbers are for two pieces, so the points grow with the quantity just as the cash does.
  expect(two(110021)).toMatchObject({amount: 17_40, points: 406})
  // The call is wrapped in a function so that expect can catch what it throws.
  expect(() => two(101011)).toThrow('不支持积分兑换')
})
