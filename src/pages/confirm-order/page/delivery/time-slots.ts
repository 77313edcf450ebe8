import dayjs from 'dayjs'
import type {RenderedOrder, TimeSlot} from '@/api/trade/checkout'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

const NEXT_DAYS: MessageId[] = [
  'trade.preorder.table.deliveryTodayLabel',
  'trade.preorder.table.deliveryTomorrowLabel',
  'trade.preorder.table.deliveryLastDayLabel',
]

export const slotsOf = ({shopScheduleTimeList}: RenderedOrder) => shopScheduleTimeList?.[0]?.arriveTimeList ?? []

export const isSameSlot = (one: TimeSlot | null | undefined, other: TimeSlot | null | undefined) =>
  !!one?.hashKey && one.hashKey === other?.hashKey

export const hoursOf = ({startTime, endTime}: TimeSlot) => `${startTime}-${endTime}`

const daysUntil = (day: TimeSlot['day']) => dayOf(day).diff(dayjs().startOf('day'), 'day')
const dayOf = (day: TimeSlot['day']) => dayjs(Number(day) || day).startOf('day')

export function dayLabel(day: TimeSlot['day']) {
  const near = NEXT_DAYS[daysUntil(day)]
  return near ? t(near) : dayOf(day).format('YYYY-MM-DD')
}

export function describeSlot(slot: TimeSlot, earliest: TimeSlot | null | undefined) {
  const isEarliest = isSameSlot(slot, earliest)
  return [
    isEarliest && t('trade.preorder.table.earliestDeliveryLabel'),
    !(isEarliest && daysUntil(slot.day) === 0) && dayLabel(slot.day),
    hoursOf(slot),
  ]
    .filter(Boolean)
    .join(' ')
}
