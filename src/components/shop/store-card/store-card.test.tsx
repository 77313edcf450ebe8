/*
 * Renders a store card with hardly any data and checks what its two contact buttons answer.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Toast} from '@/kit/toast'
import {StoreCard} from '.'

test.each([
  ['电话咨询', '该门店暂未维护联系方式'],
  ['一键导航', '该店铺暂无维护地址'],
])('the button %s says so if the store has no phone number or address', async (button, message) => {
  const info = jest.spyOn(Toast, 'info').mockImplementation()
  render(<StoreCard id={302} name="梧桐里店" distance={0} openTime={null} />)
  await act(async () => {}) // The icons load later.
  // A distance of 0 and an `openTime` of null must leave no unit, dash or printed null behind.
  expect(screen.queryByText(/km|null|undefined|-/)).toBeNull()
  fireEvent.press(screen.getByText(button))
  expect(info).toHaveBeenLastCalledWith(message)
})
