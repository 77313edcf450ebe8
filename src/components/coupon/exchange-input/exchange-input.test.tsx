/*
 * Checks which codes the exchange field accepts and which message it gives for the others, for
 * coupons and cards, at the edges of the allowed length.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {ExchangeInput} from '.'

/**
 * It has 20 characters, the longest allowed length. Its first 7 are just too short, and its first
 * 8 just long enough.
 */
const CODE = 'ABCDEFGHIJKLMNOPQRST'

// The second code is typed with 9 characters, but only 7 are left without the blanks, so it is
// refused.
test.each([
  {type: 'coupon', typed: '   ', says: '请输入优惠券兑换码'},
  {type: 'coupon', typed: ` ${CODE.slice(0, 7)} `, says: '请输入长度为8-20的兑换码'},
  {type: 'card', typed: CODE.slice(0, 7), says: '请输入长度为8-20的卡密'},
  {type: 'coupon', typed: CODE.slice(0, 8), says: null},
  {type: 'card', typed: CODE, says: null},
] as const)('the code "$typed" for a $type gives the message $says', async ({type, typed, says}) => {
  const onExchange = jest.fn()
  render(
    <Portal.Host>
      <ExchangeInput type={type} onExchange={onExchange} />
    </Portal.Host>,
  )
  fireEvent.changeText(screen.getByTestId('text-input'), typed)
  await act(async () => fireEvent.press(screen.getByRole('button')))
  expect(onExchange).toHaveBeenCalledTimes(says ? 0 : 1)
  if (says) expect(screen.getByText(says)).toBeOnTheScreen()
})
