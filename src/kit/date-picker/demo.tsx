/*
 * Shows the date picker in several modes, with limits and with or without a format. `row` turns a
 * set of props into a component with a list row as its trigger and a toast for the confirmed date;
 * the default export gives each result its name in the gallery.
 */
import type {Demos} from '@/kit/demo'
import {List} from '@/kit/list'
import {Toast} from '@/kit/toast'
import {DatePicker} from '.'
import type {DatePickerProps} from '.'

/**
 * `props` is spread last, so a demo can replace the title or the confirm handler.
 */
const row = (name: string, props: DatePickerProps) => () => (
  <DatePicker title={`选择${name}`} onConfirm={(date) => Toast.info(date.toLocaleString())} {...props}>
    <List.Item arrow="horizontal" styles={{Extra: {maxWidth: '70%'}}}>
      {name}
    </List.Item>
  </DatePicker>
)

/**
 * 86,400,000 is one day in milliseconds.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000)

/**
 * `Date` counts months from 0, so `new Date(1992, 4, 20)` is 20 May. The limits are worked out
 * once, when the module loads.
 */
export default {
  生日: row('生日', {
    mode: 'date',
    format: 'YYYY-MM-DD',
    value: new Date(1992, 4, 20),
    minDate: new Date(1944, 0, 1),
    maxDate: new Date(),
  }),
  只有十天: row('送货日期', {mode: 'date', format: 'M月D日', minDate: new Date(), maxDate: inDays(10)}),
  日期和时间: row('服药时间', {format: 'M月D日 HH:mm'}),
  没有格式: row('复诊日期', {mode: 'date'}),
  时间: row('提醒时间', {mode: 'time', format: 'HH:mm'}),
  月份: row('账单月份', {mode: 'month', maxDate: new Date()}),
  年份: row('入职年份', {mode: 'year', maxDate: new Date()}),
} satisfies Demos
