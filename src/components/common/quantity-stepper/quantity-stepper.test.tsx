/*
 * Checks the rounding rules on their own first, and then the stepper inside small owners that hold
 * the quantity in state, as a real page would. Most cases turn on the difference between the typed
 * text and the reported quantity.
 */
import {useState} from 'react'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {stepDown, stepUp, toSellable} from './quantity'
import {QuantityStepper} from '.'

// With a step of 3, 7 is rounded up to 9 and then cut to the maximum of 8, although 8 is no
// multiple. The fractional steps need exact division: anything slightly above 220 or 7 would be
// rounded up to one step more.
test.each([
  [4, {step: 3}, 6],
  [7, {step: 3, max: 8}, 8],
  [1, {step: 1, min: 2}, 2],
  [1.1, {step: 0.005}, 1.1],
  [2.1, {step: 0.3}, 2.1],
  [1.25, {step: 1, needIntegerMultiplier: false}, 1.25],
])('a quantity of %d with %j is sold as %d', (typed, rule, sold) => expect(toSellable(typed, rule)).toBe(sold))

test('steps of weighed goods have no rounding errors', () => {
  expect(stepDown(2.007, {step: 0.001})).toBe(2.006)
  expect(stepUp(4.001, {step: 0.001})).toBe(4.002)
  // 1.2 first becomes 1.5, a whole number of steps, and only then is 0.5 added.
  expect(stepUp(1.2, {step: 0.5})).toBe(2)
})

test('while 16 is typed, its 1 is not replaced by the rounded quantity', () => {
  function Line() {
    const [quantity, setQuantity] = useState(6)
    return <QuantityStepper step={3} min={1} value={quantity} onChange={setQuantity} />
  }
  render(<Line />)
  const field = screen.getByLabelText('数量')
  for (const text of ['1', '16']) {
    fireEvent.changeText(field, text)
    expect(field.props.value).toBe(text)
  }
  fireEvent(field, 'blur')
  expect(field.props.value).toBe('18')
})

// The reported quantity is 3 throughout: 0.5 is rounded up to 3, and an empty field counts as the
// 3 from before. As `value` never changes, leaving the field has to replace the text by itself.
test.each([{texts: ['0.5']}, {texts: ['3', '']}])('after typing $texts, leaving the field shows 3', ({texts}) => {
  function Line() {
    const [quantity, setQuantity] = useState(3)
    const keep = () => setQuantity(3)
    return <QuantityStepper step={3} min={1} value={quantity} onChange={setQuantity} onBlur={keep} />
  }
  render(<Line />)
  const field = screen.getByLabelText('数量')
  for (const text of texts) fireEvent.changeText(field, text)
  fireEvent(field, 'blur')
  expect(field.props.value).toBe('3')
})

// In the last case the 1 has already been reported, yet the empty field brings back 12, because
// the quantity is remembered only at the first change.
test.each([
  {why: 'a number below the minimum counts as the minimum', min: 3, texts: ['1'], counts: 3},
  {why: 'a number above the maximum counts as the maximum', min: 3, texts: ['5', '52'], counts: 20},
  {why: 'an empty field counts as the quantity before typing', min: 1, texts: ['1', ''], counts: 12},
])('while the user types, $why', ({min, texts, counts}) => {
  let quantity = 12
  function Line() {
    const [value, setValue] = useState(quantity)
    quantity = value
    return <QuantityStepper min={min} max={20} value={value} onChange={setValue} />
  }
  render(<Line />)
  const field = screen.getByLabelText('数量')
  for (const text of texts) fireEvent.changeText(field, text)
  expect(quantity).toBe(counts)
  // Only the text above the maximum gives way during typing, from 52 to 20.
  expect(field.props.value).toBe(counts === 20 ? '20' : texts.at(-1))
})

test('a typed quantity is reported as a number in whole steps, and then shown', () => {
  const report = jest.fn()
  function Line() {
    const [quantity, setQuantity] = useState(6)
    const change = (next: number) => {
      report(next)
      setQuantity(next)
    }
    return <QuantityStepper step={3} min={3} value={quantity} onChange={change} />
  }
  render(<Line />)
  const field = screen.getByLabelText('数量')
  fireEvent.changeText(field, '5')
  expect(report).toHaveBeenLastCalledWith(6)
  fireEvent(field, 'blur')
  expect(field.props.value).toBe('6')
  fireEvent.press(screen.getByLabelText('增加'))
  expect(report).toHaveBeenLastCalledWith(9)
})
