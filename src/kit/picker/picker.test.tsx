/*
 * Drives the picker through its rendered tree with fake timers: a press on the trigger opens the
 * sheet, scroll events or screen reader actions turn the wheels, and the toolbar buttons confirm
 * or cancel. The results are read from the shared `onConfirm` and `onCancel` mocks and from the
 * text on the trigger. Time only moves through `pass`, so each test decides whether a wheel has
 * come to rest before the next step.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {List} from '@/kit/list'
import {Portal} from '@/kit/portal'
import {Picker} from '.'
import type {PickerProps} from '.'

jest.useFakeTimers()

/**
 * `act` lets React apply the state changes that the timers cause before the next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}))
/**
 * Rows are 44 high, so row 2 means an offset of 88. The event starts at the text and goes up to
 * the nearest parent that handles scrolling.
 */
const scroll = (label: string, row: number) =>
  fireEvent.scroll(screen.getByText(label), {nativeEvent: {contentOffset: {y: row * 44}}})

const onConfirm = jest.fn()
const onCancel = jest.fn()
// Without this, `confirmed` could return a selection from an earlier test.
beforeEach(() => jest.clearAllMocks())

const tree = (props: PickerProps<any>) => (
  <Portal.Host>
    <Picker {...{onConfirm, onCancel}} {...props}>
      <List.Item extra="请选择">选项</List.Item>
    </Picker>
  </Portal.Host>
)
const confirmed = () => onConfirm.mock.lastCall?.[0]

const places = [
  {id: 1, name: '上海', parts: [{id: 11, name: '黄浦'}]},
  {
    id: 2,
    name: '广东',
    parts: [
      {id: 21, name: '广州'},
      {id: 22, name: '深圳'},
    ],
  },
]
const tree2 = {data: places, cascader: true, labelKey: 'name', valueKey: 'id', childKey: 'parts'}

// Each row holds a name, the props, the text before, the confirmed values and the text after. For
// the unknown value 3 no label is found, so the trigger keeps its own text, while the wheels fall
// back to the first rows, 1 and 11.
test.each<[string, PickerProps<any>, string, unknown[], string]>([
  ['texts', {data: ['男', '女']}, '请选择', ['男'], '男'],
  ['records', {data: places, labelKey: 'name', valueKey: 'id', value: [2]}, '广东', [2], '广东'],
  [
    'columns',
    {
      data: [
        ['今天', '明天'],
        [9, 10],
      ],
      value: ['明天', 10],
    },
    '明天: 10',
    ['明天', 10],
    '明天: 10',
  ],
  ['a tree of records', {...tree2, value: [2, 22]}, '广东, 深圳', [2, 22], '广东, 深圳'],
  ['an unknown value', {...tree2, value: [3]}, '请选择', [1, 11], '上海, 黄浦'],
  ['no options', {data: []}, '请选择', [], '请选择'],
])(
  'with %s, the shown rows can be confirmed, and the trigger then names them',
  (_, props, before, selection, after) => {
    render(tree(props))
    expect(screen.getByText(before)).toBeTruthy()
    press(/选项/)
    press('确定')
    expect(confirmed()).toEqual(selection)
    pass(250)
    expect(screen.getByText(after)).toBeTruthy()
  },
)

test('after "cancel" the wheels are back at the old value', () => {
  const onChange = jest.fn()
  render(tree({data: ['一', '二', '三'], value: ['二'], onChange}))
  press(/选项/)
  scroll('三', 2)
  // The wait lets the column come to rest, and only then is `onChange` called.
  pass(120)
  expect(onChange).toHaveBeenCalledWith(['三'])
  press('取消')
  expect(onCancel).toHaveBeenCalledTimes(1)
  pass(250)
  press(/选项/)
  press('确定')
  expect(confirmed()).toEqual(['二'])
})

test('a column shows the children of the one before, and "confirm" takes the row of a wheel that still turns', () => {
  render(tree({...tree2, value: [1, 11]}))
  press(/选项/)
  scroll('广东', 1)
  pass(120)
  // There is no wait after this scroll, so `confirm` has to settle the wheel itself to get 22.
  scroll('深圳', 1)
  press('确定')
  expect(confirmed()).toEqual([2, 22])
})

test('a screen reader tells the name and the value of each wheel, and turns it row by row', () => {
  render(tree({...tree2, title: '地区', value: [1, 11]}))
  press(/选项/)
  // The text finds the wheel by its current value. The steps go from [1, 11] to [2, 21], as 11 is
  // no child of 2, then to [2, 22] and back to [2, 21].
  const wheel = (text: string) => screen.getByRole('adjustable', {name: '地区', value: {text}})
  fireEvent(wheel('上海'), 'accessibilityAction', {nativeEvent: {actionName: 'increment'}})
  fireEvent(wheel('广州'), 'accessibilityAction', {nativeEvent: {actionName: 'increment'}})
  fireEvent(wheel('深圳'), 'accessibilityAction', {nativeEvent: {actionName: 'decrement'}})
  press('确定')
  expect(confirmed()).toEqual([2, 21])
})

test('options that load after the sheet has opened can be chosen', () => {
  render(tree({data: [], value: ['女']}))
  press(/选项/)
  screen.rerender(tree({data: ['男', '女'], value: ['女']}))
  press('确定')
  expect(confirmed()).toEqual(['女'])
})

test('without autoCloseAfterConfirm, the sheet closes when the caller calls `close`', () => {
  render(tree({data: ['男', '女'], autoCloseAfterConfirm: false}))
  press(/选项/)
  press('确定')
  pass(1000)
  // The second argument of `onConfirm` is the function that closes the sheet.
  act(() => onConfirm.mock.lastCall[1]())
  pass(250)
  expect(screen.queryByRole('button', {name: '确定'})).toBeNull()
})
