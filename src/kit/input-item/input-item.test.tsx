/*
 * Checks the field through `InputItem`, in both its forms where they differ. The cases draw a
 * field, send it events or new props, and read what it shows or which callbacks ran. The last test
 * replaces the scroll view and the focused field with plain objects, because its result depends on
 * measured positions.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {ScrollerContext} from '@/kit/keyboard-scroll-view/spots'
import {LocaleProvider} from '@/kit/locale'
import * as text from '@/kit/text'
import {InputItem} from '.'

/**
 * Finds the field by its label, which works because a string child also becomes its `aria-label`.
 */
const shown = () => screen.getByLabelText('备注').props.value

test.each([
  {inline: true, afterAbsent: '老客户'},
  {inline: false, afterAbsent: ''},
])(
  'with inline $inline, the field shows each new value, and "$afterAbsent" once there is none',
  ({inline, afterAbsent}) => {
    const draw = (value?: string) => (
      <InputItem inline={inline} value={value}>
        备注
      </InputItem>
    )
    render(draw('请放前台'))
    expect(shown()).toBe('请放前台')
    // No `onChange` feeds this back, so `value` is still the first text while the field shows the
    // typed one.
    fireEvent.changeText(screen.getByLabelText('备注'), '不要按门铃')
    screen.rerender(draw(''))
    expect(shown()).toBe('')
    screen.rerender(draw('老客户'))
    // Only here do the two forms differ: the row keeps its last text, the text area empties.
    screen.rerender(draw())
    expect(shown()).toBe(afterAbsent)
  },
)

// The row calls `onClear` before it changes the text, the text area afterwards.
test.each([
  {inline: true, calls: ['cleared', 'text: ']},
  {inline: false, calls: ['text: ', 'cleared']},
])('with inline $inline, the clear button shows only while an enabled field has the focus', ({inline, calls}) => {
  const seen: string[] = []
  const draw = (disabled: boolean) => (
    <InputItem
      {...{inline, disabled}}
      defaultValue="请放前台"
      onChange={(text) => seen.push(`text: ${text}`)}
      onClear={() => seen.push('cleared')}
    >
      备注
    </InputItem>
  )
  render(draw(false))
  const clear = () => screen.queryByRole('button', {name: '清空'})
  expect(clear()).toBeNull()
  fireEvent(screen.getByLabelText('备注'), 'focus')
  screen.rerender(draw(true))
  expect(clear()).toBeNull()
  // No second focus event is needed: disabling hides the button but leaves the remembered focus
  // alone.
  screen.rerender(draw(false))
  fireEvent.press(clear()!)
  expect(seen).toEqual(calls)
  expect(shown()).toBe('')
  // The field still has the focus, but an empty text has nothing to clear.
  expect(clear()).toBeNull()
})

test('a text area shows the number of characters and their maximum', () => {
  // The empty placeholder falls back to the default, by which the next line finds the field.
  render(<InputItem inline={false} rows={3} count={300} placeholder="" />)
  const area = screen.getByPlaceholderText('请输入')
  fireEvent.changeText(area, '换了手机号')
  expect(screen.getByText('5/300')).toBeTruthy()
  expect(area.props.maxLength).toBe(300)
})

test('the default placeholder is in the app’s language', () => {
  render(<InputItem />, {wrapper: (props) => <LocaleProvider locale="en-us" {...props} />})
  expect(screen.getByPlaceholderText('Enter')).toBeTruthy()
})

test('a message shows below the row, or with `popover` behind a button', () => {
  const draw = (popover: boolean) => (
    <InputItem popover={popover} message="须与患者一致">
      收货人
    </InputItem>
  )
  render(draw(false))
  expect(screen.getByText('须与患者一致')).toBeTruthy()
  screen.rerender(draw(true))
  // The popover draws its content only once it is open.
  expect(screen.queryByText('须与患者一致')).toBeNull()
  expect(screen.getByRole('button', {name: '说明'})).toBeTruthy()
})

test('on an iPhone, the page scrolls with a field that grows while somebody types in it', () => {
  const scrollTo = jest.fn()
  const page = {contains: () => true, getBoundingClientRect: () => ({bottom: 400}), scrollTop: 100}
  const scroller = {current: {getNativeScrollRef: () => page, scrollTo}}
  jest.spyOn(text, 'getFocusedField').mockReturnValue({getBoundingClientRect: () => ({bottom: 424})} as never)
  render(
    <ScrollerContext value={scroller as never}>
      <InputItem inline={false} autoHeight placeholder="公司介绍" />
    </ScrollerContext>,
  )
  const field = screen.getByPlaceholderText('公司介绍')
  // The field has no focus yet, so its layout must not move the page.
  fireEvent(field, 'layout')
  expect(scrollTo).not.toHaveBeenCalled()
  fireEvent(field, 'focus')
  fireEvent(field, 'layout')
  // The field ends at 424 and needs 36 below it, while the page ends at 400. So 60 are hidden, and
  // 100 + 60 = 160.
  expect(scrollTo).toHaveBeenCalledWith({y: 160})
})
