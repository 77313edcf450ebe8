/*
 * Checks that a chip switches by itself, that the `selected` prop can still override it, and that
 * `disabled` blocks presses.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Chips} from '.'

const press = () => fireEvent.press(screen.getByRole('checkbox'))

test('a press selects the chip, and a change of `selected` overrides it', () => {
  const onChange = jest.fn()
  render(<Chips onChange={onChange}>24小时营业</Chips>)
  press()
  expect(onChange).toHaveBeenLastCalledWith(true)
  expect(screen.getByRole('checkbox')).toBeChecked()
  screen.rerender(<Chips selected>24小时营业</Chips>)
  // Leaving `selected` out counts as false. After true that is a change, so the chip is cleared.
  screen.rerender(<Chips>24小时营业</Chips>)
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})

test('a disabled chip ignores presses', () => {
  const onChange = jest.fn()
  render(
    <Chips disabled onChange={onChange}>
      医保
    </Chips>,
  )
  press()
  expect(onChange).not.toHaveBeenCalled()
})
