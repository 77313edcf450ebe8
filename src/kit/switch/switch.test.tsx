/*
 * Checks when the switch calls `onChange` and where its knob comes to rest, by pressing it and
 * then advancing fake timers through the animation. The knob's place is read from the slider's
 * `left`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Switch} from '.'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (ms = 3000) => act(() => jest.advanceTimersByTime(ms))
const press = () => fireEvent.press(screen.getByRole('switch'))
const knob = () => screen.getByTestId('switch-slider').props.style.left

test('a press only calls onChange, and the knob moves with `value`', () => {
  const onChange = jest.fn()
  render(<Switch onChange={onChange} />)
  press()
  wait()
  press()
  // The value is still off at the second press, so both presses ask for `true`.
  expect([knob(), onChange.mock.calls]).toEqual([2, [[true], [true]]])

  screen.rerender(<Switch value onChange={onChange} />)
  wait()
  expect(screen.getByRole('switch')).toBeChecked()
  // With the default sizes, the knob rests at 40 - 2 - 20 = 18 when on.
  expect([knob(), onChange.mock.calls.length]).toEqual([18, 2])
})

test('a disabled switch ignores presses, but follows `value`', () => {
  const onChange = jest.fn()
  const draw = (value: boolean) => <Switch disabled value={value} switchLeftPx={4} onChange={onChange} />
  render(draw(true))
  press()
  screen.rerender(draw(false))
  wait()
  expect([knob(), onChange.mock.calls]).toEqual([4, []])
})

/**
 * Presses 50 ms after `value` has turned on, while the knob is still on its way.
 */
function pressWhileMoving(changeValueImmediately: boolean) {
  const props = {onChange: jest.fn(), changeValueImmediately}
  render(<Switch {...props} />)
  screen.rerender(<Switch value {...props} />)
  wait(50)
  press()
  return props.onChange
}

test('a press turns a moving knob round, and the knob returns if `value` stays the same', () => {
  expect(pressWhileMoving(true).mock.calls).toEqual([[false]])
  wait(300)
  expect(knob()).toBeLessThan(6)
  wait()
  // The first wait brings the knob to off. Only then does it start back to `value`, which takes
  // the second wait.
  wait()
  expect(knob()).toBe(18)
})

test('without changeValueImmediately, a moving knob arrives before onChange is called', () => {
  const onChange = pressWhileMoving(false)
  expect(onChange).not.toHaveBeenCalled()
  wait()
  expect([knob(), onChange.mock.calls]).toEqual([18, [[true]]])
})
