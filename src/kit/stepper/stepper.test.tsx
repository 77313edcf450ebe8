/*
 * Checks a stepper through its rendered field and its two icons: what the field shows after
 * typing, a press or a blur, and what `onChange` receives meanwhile. `start` renders it with a
 * mock and hands back a reader of the reported values, which the tests call once their events are
 * over. Two tables hold most cases, and their extra columns go straight to `KitStepper` as props.
 */
import type {ComponentProps} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {KitStepper} from '.'

type Props = ComponentProps<typeof KitStepper>

/**
 * This is a function because `screen` has nothing to search before a render, and each call has to
 * see the props of the latest one.
 */
const field = () => screen.getByTestId('stepper-input')
const buttons = {'+': 'stepper-addIcon', '-': 'stepper-reduceIcon'}
const press = (mark: keyof typeof buttons) => fireEvent.press(screen.getByTestId(buttons[mark]))
const type = (text: string) => fireEvent.changeText(field(), text)

/**
 * The mock comes after the spread, so an `onChange` in `props` would have no effect. The result is
 * a function and not a list, as the calls are made only later. It keeps the first argument of each
 * call and drops the button states.
 */
const start = (props: Props) => {
  const onChange = jest.fn()
  render(<KitStepper {...props} onChange={onChange} />)
  return () => onChange.mock.calls.map(([value]) => value)
}

test.each<Props & {typed?: string; mark: '+' | '-'; shows: string; why: string}>([
  {value: 0.1, step: 0.2, mark: '+', shows: '0.3', why: 'there are no rounding errors'},
  {value: 99.5, mark: '+', shows: '99.5', why: 'a step above the maximum is refused'},
  {value: 1, min: 1, mark: '-', shows: '1', why: 'a step below the minimum is refused'},
  {value: 1, disabled: true, mark: '+', shows: '1', why: 'a disabled stepper ignores presses'},
  {value: 4, addValue: (current) => current * 2, mark: '+', shows: '8', why: 'addValue replaces the step'},
  {value: 4, addValue: () => undefined, mark: '+', shows: '5', why: 'without a result of addValue, the step is used'},
  {value: 4, addValue: () => 101, mark: '+', shows: '4', why: 'a result of addValue above the maximum is refused'},
  {min: 2, value: 5, typed: '', mark: '+', shows: '2', why: 'an empty field goes to the minimum'},
  {value: 5, typed: '150', mark: '-', shows: '99', why: 'a typed number above the maximum counts as the maximum'},
  {min: 1, value: 5, typed: '1-2', mark: '+', shows: '1', why: 'a typed text that is not a number goes to the minimum'},
  {min: 2, value: 5, typed: '1', mark: '+', shows: '2', why: 'a typed number below the minimum goes to the minimum'},
])('after "$mark" the field shows $shows: $why', ({typed, mark, shows, why: _why, ...props}) => {
  const getReports = start(props)
  // An empty string is a case of its own, the emptied field, so a plain truth check would skip it.
  if (typed !== undefined) type(typed)
  press(mark)
  expect(field().props.value).toBe(shows)
  // If the field ends where it began, `onChange` must have stayed silent: 99.5 with a refused step
  // gives no report at all. Otherwise only the last report counts, since typing may have caused
  // earlier ones.
  if (`${props.value}` === shows) expect(getReports()).toEqual([])
  else expect(getReports().at(-1)).toBe(Number(shows))
})

// `shows` is the text while the field has the focus, `left` the text after the blur, and `reports`
// every value in order. Strings and numbers are told apart: "05" is reported as typed and then as
// the number 5. "7.456" ends as "7.45", so digits are cut and not rounded. "150" is reported once,
// as 100, because the blur changes nothing more.
test.each<{typed: string; shows: string; left: string; reports: (string | number)[]} & Props>([
  {typed: '7.456', shows: '7.456', left: '7.45', reports: ['7.456', '7.45']},
  {typed: '05', shows: '05', left: '5', reports: ['05', 5]},
  {typed: '150', shows: '100', left: '100', reports: [100]},
  {typed: '--5', shows: '0', left: '0', reports: [0]},
  {typed: '1', min: 10, shows: '1', left: '10', reports: ['1', 10]},
  {typed: '1', min: 2, max: 9, shows: '2', left: '2', reports: [2]},
  {typed: '0', min: 1, shows: '1', left: '1', reports: [1]},
  {typed: '0', min: 0.5, shows: '0', left: '0.5', reports: ['0', '0.5']},
  {typed: '三盒', shows: '', left: '0', reports: ['', 0]},
  {typed: '1.2.3', shows: '1.2.3', left: '0', reports: [0]},
  {typed: '1,5', isDecimal: true, shows: '1.5', left: '1.5', reports: ['1.5']},
  {typed: '1。5', isDecimal: true, shows: '1.5', left: '1.5', reports: ['1.5']},
  {typed: '1,000', max: 2000, shows: '1000', left: '1000', reports: ['1000', 1000]},
  {typed: '0.00000015', shows: '0.00000015', left: '0.00', reports: ['0.00000015', '0.00']},
])('a typed $typed becomes $left when the field loses the focus', ({typed, shows, left, reports, ...props}) => {
  const getReports = start({value: 5, ...props})
  type(typed)
  expect(field().props.value).toBe(shows)
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe(left)
  expect(getReports()).toEqual(reports)
})

// Phones pass over the `minWidth` when they measure a stepper beside a text. Its border then crosses the plus sign.
test.each([
  {value: 3, width: 42},
  {value: 12345, width: 45},
])('the field for $value has a width of its own: $width', ({value, width}) => {
  // The raised `max` lets 12345 stay as it is.
  start({value, max: 99999, inputStyle: {minWidth: 42}})
  expect(field()).toHaveStyle({width})
})

test('two quick presses count as two steps', () => {
  const getReports = start({value: 1})
  // The outer `act` holds back rendering until both presses are done. The second press must
  // therefore count from 2, although the screen still shows 1.
  act(() => {
    press('+')
    press('+')
  })
  expect(getReports()).toEqual([2, 3])
})

test('a new `value` replaces the number, and onChange tells which buttons are disabled', () => {
  const onChange = jest.fn()
  render(<KitStepper value={150} onChange={onChange} />)
  expect(field().props.value).toBe('100')
  screen.rerender(<KitStepper value={2} min={1} onChange={onChange} />)
  press('-')
  // The whole list of calls is compared, so neither cutting 150 down to 100 nor the new `value`
  // may report anything. The press from 2 reaches `min`, which disables the reduce button.
  expect(onChange.mock.calls).toEqual([[1, {reduceButtonDisabled: true, addButtonDisabled: false}]])
  expect(screen.getByTestId('stepper-reduceIcon')).toBeDisabled()
})
