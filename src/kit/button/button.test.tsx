/*
 * Tests the button through the styles it renders and the presses it passes on. `box` and `text`
 * flatten the style lists, so an expectation sees the value that wins after merging. Many expected
 * colours are read from the theme by name, so a changed theme value doesn't break those checks.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {Text} from '@/kit/text'
import {ThemeManager} from '@/kit/theme'
import {Button} from '.'
import type {ButtonProps} from '.'

const value = (name: string) => ThemeManager.get(name)
const styleOf = (element: {props: {style?: unknown}}) => StyleSheet.flatten(element.props.style as object)
const box = () => styleOf(screen.getByRole('button')) as Record<string, unknown>
const text = () => styleOf(screen.getByTestId('button-text')) as Record<string, unknown>
/**
 * Begins a touch and never ends it, so the button stays pressed. The event is made by hand and has
 * just what the press handling needs.
 */
const hold = () =>
  act(() => void fireEvent(screen.getByRole('button'), 'responderGrant', {persist() {}, nativeEvent: {}}))

// Fake timers let a test move past a delay at once, as with the 200 milliseconds after `hold`.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a button that is held down changes its colours, even if the caller has set its background', () => {
  render(
    <Button type="warning" style={{backgroundColor: '#123456'}}>
      删除
    </Button>,
  )
  expect([box().backgroundColor, text().color]).toEqual(['#123456', value('color_text_base_inverse')])
  hold()
  act(() => jest.advanceTimersByTime(200))
  // The caller's background wins at rest, but the press colour is merged after it.
  expect([box().backgroundColor, text().color]).toEqual([
    value('button_warning_fill_tap'),
    value('button_warning_tap_text_color'),
  ])
})

// The first button has no press colour at all. The second has one, but it equals the background at
// rest, so it wouldn't be seen either.
test.each<ButtonProps>([
  {type: 'primary', transparent: true},
  {type: 'primary', style: {backgroundColor: 'transparent'}, activeStyle: {backgroundColor: 'transparent'}},
])('a button that is held down fades if its colour stays the same: %j', (props) => {
  render(<Button {...props}>去结算</Button>)
  hold()
  act(() => jest.advanceTimersByTime(200))
  expect(box().opacity).toBeLessThan(1)
})

// Each row has the props, then some of the styles expected on the box and on the text. The
// suspended button is disabled and still has its primary fill, since a round button takes no
// disabled box styles. Only its text colour changes.
test.each<[ButtonProps, object, object]>([
  [
    {type: 'secondary', disabled: true},
    {backgroundColor: '#ffffff', borderColor: '#F5C2BF'},
    {color: value('button_secondary_disabled_text_color')},
  ],
  [
    {type: 'primary', transparent: true},
    {borderWidth: 0, backgroundColor: '#fff'},
    {color: value('color_primary'), fontSize: 14},
  ],
  [
    {type: 'primary', suspension: true, disabled: true, offset: {right: 8}},
    {width: 44, right: 8, backgroundColor: value('color_primary')},
    {color: value('button_primary_disabled_text_color')},
  ],
  [{size: 'large', capsule: true, full: true}, {height: 44, borderRadius: 0, borderWidth: 0}, {lineHeight: 20}],
  [{type: 'launchApp', size: 'small', capsule: true}, {borderRadius: 32, paddingVertical: 5}, {lineHeight: 20}],
])('the props %j give the right styles', (props, boxStyle, textStyle) => {
  render(<Button {...props}>立即购买</Button>)
  expect(box()).toMatchObject(boxStyle)
  expect(text()).toMatchObject(textStyle)
})

test('a disabled button ignores presses, and a loading one does not', () => {
  const onPress = jest.fn()
  const {rerender} = render(<Button loading onPress={onPress} children="支付" />)
  fireEvent.press(screen.getByText('支付'))
  rerender(<Button disabled onPress={onPress} children="支付" />)
  fireEvent.press(screen.getByText('支付'))
  // `false` stands for a handler that a condition has switched off, and the press must not throw.
  rerender(<Button onPress={false} children="支付" />)
  fireEvent.press(screen.getByText('支付'))
  // The one call comes from the loading button.
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a child element gets the button’s text styles, but keeps its own', () => {
  render(
    <Button type="primary" textStyle={{fontSize: 18}}>
      <Text style={{fontSize: 20}}>领券</Text>
    </Button>,
  )
  // The size 18 from `textStyle` loses to the child's own 20, while the colour, which the child
  // doesn't set, comes from the button.
  expect(styleOf(screen.getByText('领券'))).toMatchObject({fontSize: 20, color: value('color_text_base_inverse')})
})
