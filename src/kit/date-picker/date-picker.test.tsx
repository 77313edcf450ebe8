/*
 * Tests the calendar arithmetic by itself first, then the picker as a person uses it: open, turn a
 * wheel, confirm or cancel. The clock is fixed for the whole run, since today serves as the latest
 * date of the test calendars and as the place where the wheels open without a value.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {List} from '@/kit/list'
import {zhCN} from '@/kit/locale/zh-cn'
import {Portal} from '@/kit/portal'
import {createCalendar} from './calendar'
import type {Mode} from './calendar'
import {DatePicker} from '.'
import type {DatePickerProps} from '.'

// Months count from 0 in `Date`, so this is 10 February 2024, 8:30.
jest.useFakeTimers({now: new Date(2024, 1, 10, 8, 30)})

const calendar = (mode: Mode, minDate = new Date(1944, 0, 1), maxDate = new Date()) =>
  createCalendar({mode, minDate, maxDate, units: zhCN.DatePicker})

test.each([
  {turned: '2023年 2月 31日', date: new Date(2023, 1, 28), why: 'the 31st becomes the last day of a short month'},
  {turned: '2020年 2月 31日', date: new Date(2020, 1, 29), why: 'February has 29 days in a leap year'},
  {turned: '2024年 2月 15日', date: new Date(2024, 1, 10), why: 'a day after maxDate becomes maxDate'},
  {turned: '2024年 12月 5日', date: new Date(2024, 1, 10), why: 'so does a month after maxDate'},
])('$turned: $why', ({turned, date}) => {
  const {toDate, toLabels, arrange} = calendar('date')
  expect(toDate(turned.split(' '))).toEqual(date)
  const {columns, selection} = arrange(turned.split(' '))
  expect(selection).toEqual(toLabels(date))
  // A wheel can only stand on a label it offers, so each selected label must be found in its own
  // column.
  selection.forEach((label, index) => expect(columns[index]!.map(({value}) => value)).toContain(label))
})

test.each<[Mode, string, Date]>([
  ['year', '2001年', new Date(2001, 0, 1)],
  ['month', '2001年 3月', new Date(2001, 2, 1)],
  ['time', '9时 5分', new Date(2024, 1, 10, 9, 5)],
  ['datetime', '2001年 3月 5日 9时 5分', new Date(2001, 2, 5, 9, 5)],
])('in the mode %s, the choice %s is the right date', (mode, labels, date) =>
  expect(calendar(mode).toDate(labels.split(' '))).toEqual(date),
)

test('the wheels offer only dates between minDate and maxDate', () => {
  // The range runs from 20 November 2023 to 10 February 2024. In 2024 only the upper limit
  // applies, so the months end at 2 and the days at 10, and both start at 1.
  const ends = calendar('date', new Date(2023, 10, 20)).arrange(['2024年', '2月', '1日']).columns
  expect(ends.map((column) => column.map(({label}) => label).join(' '))).toEqual([
    '2023年 2024年',
    '1月 2月',
    '1日 2日 3日 4日 5日 6日 7日 8日 9日 10日',
  ])
})

const tree = (props: DatePickerProps) => (
  <Portal.Host>
    <DatePicker mode="date" {...props}>
      <List.Item>生日</List.Item>
    </DatePicker>
  </Portal.Host>
)
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}))
const shown = () => screen.getAllByRole('adjustable').map((wheel) => wheel.props['aria-valuetext'])
/**
 * Rows count from 0 and are 44 high: row 4 scrolls to 176 and means the 5th. The timers are then
 * moved on, so that the turn has taken effect before the next press.
 */
const turnDayTo = (row: number) => {
  fireEvent.scroll(screen.getByText(`${row + 1}日`), {nativeEvent: {contentOffset: {y: row * 44}}})
  act(() => jest.advanceTimersByTime(120))
}

test('a confirmed date is shown in the given format, and a cancelled one is forgotten', () => {
  const onConfirm = jest.fn()
  render(tree({onConfirm, format: ({years, months, days}) => `${days}/${months}/${years}`}))
  expect(screen.getByText('请选择')).toBeTruthy()
  press(/生日/)
  expect(shown()).toEqual(['2024年', '2月', '10日'])
  turnDayTo(4)
  press('确定')
  // Turning only the day leaves year and month where the wheels opened.
  expect(onConfirm.mock.lastCall[0]).toEqual(new Date(2024, 1, 5))
  act(() => jest.advanceTimersByTime(250))
  expect(screen.getByText('05/02/2024')).toBeTruthy()

  press(/生日/)
  // This turns to the 21st. Cancelling must drop it, so the wheels open at the confirmed 5th
  // again.
  turnDayTo(20)
  press('取消')
  act(() => jest.advanceTimersByTime(250))
  press(/生日/)
  expect(shown()).toEqual(['2024年', '2月', '5日'])
})

test('an unreadable date counts as none', () => {
  // An invalid `Date` is still an object, so testing whether a value is present isn't enough to
  // catch it.
  render(tree({value: new Date('05.06.1930 г.'), format: 'YYYY-MM-DD'}))
  expect(screen.getByText('请选择')).toBeTruthy()
  press(/生日/)
  expect(shown()).toEqual(['2024年', '2月', '10日'])
})

test('with a value before minDate, the wheels start at minDate', () => {
  render(tree({value: new Date(1930, 5, 5), minDate: new Date(1944, 0, 1), format: 'YYYY-MM-DD'}))
  // The row still shows the value as given. Only the wheels move to the limit.
  expect(screen.getByText('1930-06-05')).toBeTruthy()
  press(/生日/)
  expect(shown()).toEqual(['1944年', '1月', '1日'])
})
