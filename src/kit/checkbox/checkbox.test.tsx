/*
 * Presses the checkbox and checks both what it shows and what `onChange` hears. Each test keeps
 * one mounted box and changes its props through `rerender`, so state carries over from step to
 * step.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Checkbox} from '.'

const box = () => screen.getByRole('checkbox', {name: '全选'})

test('a press changes the box, unless `checked` is given', () => {
  const onChange = jest.fn()
  render(<Checkbox {...{onChange}}>全选</Checkbox>)
  fireEvent.press(box())
  expect(box()).toBeChecked()

  screen.rerender(
    <Checkbox checked={false} {...{onChange}}>
      全选
    </Checkbox>,
  )
  fireEvent.press(box())
  fireEvent.press(box())
  expect(box()).not.toBeChecked()
  // The rerender puts the box back to false and holds it there, so both later presses ask for true
  // again.
  expect(onChange.mock.calls.map(([checked]) => checked)).toEqual([true, true, true])
})

test('a press on a read-only box is reported, and one on a disabled box is not', () => {
  const onChange = jest.fn()
  render(
    <Checkbox readonly {...{onChange}}>
      全选
    </Checkbox>,
  )
  fireEvent.press(box())
  screen.rerender(
    <Checkbox disabled {...{onChange}}>
      全选
    </Checkbox>,
  )
  fireEvent.press(box())
  expect(onChange).toHaveBeenCalledTimes(1)
})
