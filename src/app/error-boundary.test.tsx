/*
 * Draws a child that throws inside an ErrorBoundary without onHome, then mends the child and
 * presses the retry button.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {ErrorBoundary} from './error-boundary'

test('a start that failed can be tried again, even before the app’s providers are drawn', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // The child reads this variable at each draw, so changing it lets the next try succeed.
  let isBroken = true
  function Start() {
    if (isBroken) throw new Error('broken')
    return <Text>首页</Text>
  }
  render(
    <ErrorBoundary>
      <Start />
    </ErrorBoundary>,
  )
  expect(screen.getByText('页面出错了')).toBeOnTheScreen()
  // The button to the home page appears only when the boundary is given onHome.
  expect(screen.queryByText('回到首页')).toBeNull()

  isBroken = false
  fireEvent.press(screen.getByRole('button', {name: '重试'}))
  expect(screen.getByText('首页')).toBeOnTheScreen()
})
