/** @jest-environment node */
import {visitor} from '../visitor'

test('an order gets one invoice', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  // Both requests are identical, so only the one already recorded can be the reason for the second
  // refusal.
  const request = () => ask('POST /api/trade/order/supplemental-invoice', {tradeOrderId: 5, invoice: {id: 601}})
  expect(await request()).toMatchObject({success: true})
  expect(await request()).toMatchObject({success: false})
})
