import {useMemo, useState} from 'react'
import dayjs from 'dayjs'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {PickerSheet} from '@/kit/picker/sheet'
import type {PickerSheetProps} from '@/kit/picker/sheet'
import {createCalendar, partsIn} from './calendar'
import type {Mode} from './calendar'

/** The texts have leading zeros. */
type DateTexts = Record<'years' | 'months' | 'days' | 'hours' | 'minutes' | 'seconds', string>

type InheritedProps = Omit<
  PickerSheetProps<string>,
  'value' | 'defaultValue' | 'wheelNames' | 'confirmText' | 'onChange' | 'onConfirm' | 'locale'
>

export interface DatePickerProps extends InheritedProps {
  mode?: Mode
  value?: Date | null
  /** These two don't limit the time of day. */
  minDate?: Date
  maxDate?: Date
  /** Writes the date on the trigger. A text is a pattern such as "YYYY-MM-DD". */
  format?: string | ((texts: DateTexts) => string)
  /** The text of the trigger while there is no date. With "" the trigger shows its own `extra`. */
  extra?: string
  sureText?: string
  onChange?: (date: Date) => void
  onConfirm?: (date: Date, close: () => void) => void
  locale?: Partial<KitTexts['DatePicker'] & KitTexts['Picker']>
}

const MIN_DATE = new Date('1900-01-01T00:00+08:00')
const MAX_DATE = new Date('2100-12-31T00:00+08:00')

export function DatePicker(props: DatePickerProps) {
  const {mode = 'datetime', value, minDate = MIN_DATE, maxDate = MAX_DATE, format, extra, sureText, ...rest} = props
  const {onChange, onConfirm, ...sheetProps} = rest
  const {extra: placeholder, wheels, ...units} = getComponentLocale(props, 'DatePicker')
  const [date, setDate] = useHeld(value)

  // Callers often create new dates at each render, so the calendar changes only with the day.
  const settings = [mode, minDate.toDateString(), maxDate.toDateString(), ...Object.values(units)].join()
  const calendar = useMemo(() => createCalendar({mode, minDate, maxDate, units}), [settings])
  const selection = useMemo(() => date && calendar.startAt(date), [date, calendar])
  const written = date && format && write(calendar.reduce(date), format)

  return (
    <PickerSheet
      {...sheetProps}
      {...calendar}
      describe={describe}
      wheelNames={partsIn(mode).map((part) => wheels[part])}
      value={selection}
      extra={date ? written || '' : (extra ?? placeholder)}
      confirmText={sureText}
      onChange={onChange && ((labels) => onChange(calendar.toDate(labels)))}
      onConfirm={(labels, close) => {
        const chosen = calendar.toDate(labels)
        setDate(chosen)
        onConfirm?.(chosen, close)
      }}
    />
  )
}

const describe = (labels: readonly string[]) => labels.join(': ')

/** A new date from the caller replaces the person's choice. An unreadable date counts as none. */
function useHeld(newest: Date | null | undefined) {
  const value = Number.isNaN(newest?.getTime()) ? undefined : newest
  const [date, setDate] = useState(value)
  const [given, setGiven] = useState(value)
  if (value?.getTime() !== given?.getTime()) {
    setGiven(value)
    setDate(value)
  }
  return [date, setDate] as const
}

function write(date: Date, format: NonNullable<DatePickerProps['format']>) {
  const moment = dayjs(date)
  if (typeof format === 'string') return moment.format(format)
  const [years, months, days, hours, minutes, seconds] = moment.format('YYYY MM DD HH mm ss').split(' ')
  return format({years, months, days, hours, minutes, seconds} as DateTexts)
}
