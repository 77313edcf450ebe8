/*
 * Drives a real popover inside a portal host through presses and a changed `visible` prop, on fake
 * timers. The helper `popover` builds the same tree for `render` and `rerender`, so only the given
 * props differ.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {Portal} from '@/kit/portal'
import {Text} from '@/kit/text'
import {Popover} from '.'
import type {PopoverProps} from '.'

jest.useFakeTimers()

const onPress = jest.fn()
const popover = (props: Partial<PopoverProps>): ReactElement => (
  <Portal.Host>
    <Popover aria-label="更多" overlay={<Popover.Item text="查看发票" onPress={onPress} />} {...props}>
      <Text>更多</Text>
    </Popover>
  </Portal.Host>
)
/**
 * Moves the fake clock on by half a second, so that a closing box can be gone before the next
 * check.
 */
const leave = () => act(() => jest.advanceTimersByTime(500))

test.each([
  {closable: true, remains: false},
  {closable: false, remains: true},
])('with closable $closable, the box is still open after a press on an item: $remains', ({closable, remains}) => {
  onPress.mockClear()
  render(popover({closable}))
  expect(screen.queryByText('查看发票')).toBeNull()
  fireEvent.press(screen.getByText('更多'))
  fireEvent.press(screen.getByText('查看发票'))
  leave()
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(!!screen.queryByText('查看发票')).toBe(remains)
  // With `closable` false the box is still open here, so the search must also accept elements
  // hidden below it. With `closable` true this press opens the box again for the next step.
  fireEvent.press(screen.getByText('更多', {hidden: true}))
  fireEvent.press(screen.getByRole('button', {name: '收起弹层'}))
  leave()
  expect(screen.queryByText('查看发票')).toBeNull()
})

test('`visible` opens and closes the box, and so does a press', () => {
  render(popover({visible: true}))
  expect(screen.getByText('查看发票')).toBeTruthy()
  // More than one element may carry this label, so it is enough that one of them is the menu.
  expect(screen.getAllByLabelText('更多').map(({props}) => props.role)).toContain('menu')
  screen.rerender(popover({visible: false}))
  leave()
  expect(screen.queryByText('查看发票')).toBeNull()
  // After `visible` has gone to false, a press must still open the box.
  fireEvent.press(screen.getByText('更多'))
  expect(screen.getByText('查看发票')).toBeTruthy()
})
