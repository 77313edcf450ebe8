/*
 * Drives the search bar through events on its field and its buttons, and checks the text it holds,
 * the handlers it calls and when the cancel button shows. Timers are faked, so the wait after a
 * blur passes only when `pass` moves the clock.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {SearchBar} from '.'

jest.useFakeTimers()

const field = () => screen.getByTestId('search-bar-input')
const cancelButton = () => screen.queryByRole('button', {name: '取消'})
/**
 * `act` lets React draw the state that a timer has set before the next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('an empty `value` keeps the typed text, and any other replaces it', () => {
  render(<SearchBar value="感冒" />)
  fireEvent.changeText(field(), '头痛')
  screen.rerender(<SearchBar value="" />)
  expect(field().props.value).toBe('头痛')
  // This equals the first `value`, yet it counts as new because the empty one came between.
  screen.rerender(<SearchBar value="感冒" />)
  expect(field().props.value).toBe('感冒')
})

test('typing, submitting, clearing and cancelling each call their own handler', () => {
  const reports: unknown[][] = []
  const report = (name: string) => (text?: string) => void reports.push([name, text])
  const names = ['onChange', 'onSubmit', 'onClear', 'onCancel']
  render(
    <SearchBar showCancelButton cancelText="取消" {...Object.fromEntries(names.map((name) => [name, report(name)]))} />,
  )
  fireEvent(field(), 'focus')
  fireEvent.changeText(field(), '头痛')
  fireEvent(field(), 'submitEditing', {nativeEvent: {text: '头痛'}})
  fireEvent.press(screen.getByRole('button', {name: '清空'}))
  expect(screen.queryByRole('button', {name: '清空'})).toBeNull()
  // The clear button has emptied the field, so a new text is needed to see that cancelling empties
  // it too.
  fireEvent.changeText(field(), '感冒')
  fireEvent.press(cancelButton()!)
  expect(field().props.value).toBe('')
  expect(reports).toEqual([
    ['onChange', '头痛'],
    ['onSubmit', '头痛'],
    ['onClear', undefined],
    ['onChange', '感冒'],
    ['onCancel', undefined],
  ])
})

test('the cancel button stays for a moment after the field has lost the focus', () => {
  const onBlur = jest.fn()
  render(<SearchBar showCancelButton cancelText="取消" {...{onBlur}} />)
  expect(cancelButton()).toBeNull()
  fireEvent(field(), 'focus')
  fireEvent(field(), 'blur')
  // The wait is 100 ms: at 99 the button is still there, and one more millisecond removes it.
  pass(99)
  expect(cancelButton()).toBeTruthy()
  pass(1)
  expect(cancelButton()).toBeNull()
  expect(onBlur).toHaveBeenCalledTimes(1)
})
