/*
 * Checks how the bar's padding follows the keyboard, and that a loading button drops presses. The
 * keyboard is imitated with device events, and the bar's place in the window is mocked.
 */
import {DeviceEventEmitter, View} from 'react-native'
import type {MeasureInWindowOnSuccessCallback} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {isIOS} from '@/kit/platform'
import {BarButton, BottomBar} from '.'

/**
 * The event's name depends on the platform, as in `keyboardWillShow` on iOS and `keyboardDidShow`
 * elsewhere.
 */
const keyboard = (event: 'Show' | 'Hide', screenY: number) =>
  act(() => DeviceEventEmitter.emit(`keyboard${isIOS ? 'Will' : 'Did'}${event}`, {endCoordinates: {screenY}}))

test('the bar rises above the keyboard, and does not count the safe area twice', () => {
  // The window is 812 points high with a safe area of 34, so the bar ends at 778.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => (tell as MeasureInWindowOnSuccessCallback)(0, 718, 375, 60))
  render(<BottomBar />)
  keyboard('Show', 500)
  // The bar ends at 718 + 60 = 778, and 778 - 500 = 278.
  expect(screen.getByTestId('bottom-bar')).toHaveStyle({paddingBottom: 278})
  keyboard('Hide', 812)
  // Here 778 - 812 is negative, so the overlap stops at 0.
  expect(screen.getByTestId('bottom-bar')).toHaveStyle({paddingBottom: 0})
})

test('a button ignores presses while it is loading', () => {
  const onPress = jest.fn()
  render(<BarButton loading onPress={onPress} children="支付" />)
  fireEvent.press(screen.getByText('支付'))
  screen.rerender(<BarButton onPress={onPress} children="支付" />)
  fireEvent.press(screen.getByText('支付'))
  // Only the press after the rerender without `loading` counts.
  expect(onPress).toHaveBeenCalledTimes(1)
})
