/*
 * Tries the exchange page with a blank, a short, a wrong and a valid code in turn.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, press} from '@/testing/open-page'

const FIELD = '请输入优惠券兑换码'
const PATH = '*/coupon/receiveCoupon'

test('a code becomes a coupon, which can be used at once', async () => {
  const {sent, shown} = await openPage('CouponExchange', {}, {as: mobiles.shopper})
  await fill(FIELD, '   ')
  expect(screen.getByRole('button', {name: '兑换'})).toBeDisabled()
  // Seven characters with the space, one fewer than the minimum, so no request is sent.
  await fill(FIELD, 'SONG 88')
  await press('兑换')
  expect(screen.getByText('请输入8~20位兑换码')).toBeOnTheScreen()
  expect(sent(PATH)).toHaveLength(0)

  // Nine characters pass the length check, so here the refusal comes from the backend.
  await fill(FIELD, 'SONGGUO99')
  await press('兑换')
  expect(screen.getByText(/兑换码不正确/)).toBeOnTheScreen()
  expect(screen.queryByText('兑换成功, 是否立即使用？')).toBeNull()

  await fill(FIELD, 'SONGGUO88')
  await press('兑换')
  expect(screen.getByText('兑换成功, 是否立即使用？')).toBeOnTheScreen()
  await press('立即使用')
  expect(shown().name).toBe('Search')
})
