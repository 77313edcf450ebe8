/*
 * Plays the choice of gift cards through from an opened checkout, against a sandbox whose answers
 * can be slowed, refused or lost. `choose` opens the page, `card` finds a checkbox by the card's
 * number, and the tests then compare the ticks, the amounts in the checkout, the requests sent and
 * the stack of pages.
 */
import {screen} from '@testing-library/react-native'
import type {CalculationRequest} from '@/api/trade/checkout'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const CALCULATION = '/api/trade/order/render'
/**
 * This is a function because the checkbox has to be looked up anew after each press, to see its
 * present state.
 */
const card = (number: string) => screen.getByRole('checkbox', {name: new RegExp(number)})

/** Opens the gift cards from a checkout. One piece costs ¥24.80. */
async function choose(quantity = 1) {
  // `choose(3)` makes an order of ¥74.40, for which the test below uses two cards at once.
  const orderLineList = [{skuShopRelation: {id: 101011}, tradeQty: quantity, orderedQty: quantity}]
  const page = await checkOut([], {orderLineList}, {also: ['SelectCard']})
  await press('礼品卡')
  return page
}

test('a ticked card pays for the whole order, which then skips the cashier', async () => {
  const {shown} = await choose()
  await press(card('5001'))
  expect(screen.getByText('本次使用：¥24.80')).toBeVisible()
  await press('确定')
  expect(screen.queryByText('¥24.80')).toBeNull()

  await press('礼品卡')
  // The second press takes the tick away, so the full price has to come back.
  await press(card('5001'))
  expect(card('5001')).not.toBeChecked()
  await press('确定')
  expect(screen.getByText('¥24.80')).toBeVisible()

  await press('礼品卡')
  await press(card('5001'))
  await press('确定')
  await pass(500)
  await press('提交订单')
  expect(shown().name).toBe('Checkout')
})

test('quick ticks all count, and a failed one doesn’t undo the others', async () => {
  const {sandbox, sent} = await choose(3)
  await sandbox.trouble(CALCULATION, {does: 'slow', ms: 1000, times: 1})
  // The second card is pressed while the first answer is still on its way. Its request must wait
  // and then name both cards.
  await press(card('5001'))
  await press(card('1002'))
  expect(screen.getByRole('button', {name: '确定'})).toBeDisabled()
  await pass(1000)
  // This failure hits the request that would untick 5001, so the card has to stay ticked.
  await sandbox.trouble(CALCULATION, {does: 'fail', times: 1})
  await press(card('5001'))
  expect(card('5001')).toBeChecked()
  await press('确定')
  expect(screen.getByText('已选2张')).toBeVisible()

  // Card 5001 is 8601 and card 1002 is 8602. The first request, without cards, is that of the
  // opening checkout, and the fourth is the refused one.
  const [large, small] = [{benefitId: 8601}, {benefitId: 8602}]
  const asked = sent(CALCULATION).map(({body}) => (body as CalculationRequest).benefitParams)
  const both = [large, small]
  // The last two are those of the page after the failure, and of the checkout.
  expect(asked).toMatchObject([undefined, [large], both, [small], both, both])
})

test('cards stay as they were ticked although the answers were lost, until the checkout has calculated them', async () => {
  const {sandbox} = await choose()
  await press(card('5001'))
  await sandbox.trouble(CALCULATION, {does: 'lose-answer', times: 1})
  await press(card('5001'))
  expect(card('5001')).not.toBeChecked()
  await sandbox.trouble(CALCULATION, {does: 'offline', times: 1})
  await press(card('1002'))
  // The checkout's own calculation fails too, so there is no valid amount and the order can't be
  // submitted.
  await sandbox.trouble(CALCULATION, {does: 'offline', times: 1})
  await press('确定')
  expect(screen.getByRole('button', {name: '提交订单'})).toBeDisabled()

  await press('礼品卡')
  expect(card('5001')).not.toBeChecked()
  expect(card('1002')).toBeChecked()
  await press('确定')
  expect(screen.getByText('已选1张')).toBeVisible()
})

test('the page leads to the cart if there is no order to pay for', async () => {
  const {stack} = await openPage('SelectCard', {}, {as: mobiles.shopper})
  expect(stack()).toEqual(['Main', 'Cart'])
})

test('a buyer who doesn’t sign in again leaves the checkout too', async () => {
  const {sandbox, stack} = await choose()
  // Drops the checkout and the card page, the top two. The pages below them must remain.
  const below = stack().slice(0, -2)
  await sandbox.endLogin()
  await press(card('5001'))
  expect(stack().at(-1)).toBe('Auth')
  await change(NavigationService.goBack)
  expect(stack()).toEqual(below)
})
