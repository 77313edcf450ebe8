/*
 * Filters and describes the times that stores offer, for the time row and its sheet. Days arrive
 * in several formats, so dayOf first reduces them to the date in China, and the labels, day counts
 * and expiry build on that. Expiry compares texts such as "2024-03-31 10:30" with the current time
 * in China, which works because both run from year to minute.
 */
import type {CalculatedOrder, TimeSlot} from '@/api/trade/checkout'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {timeInChina} from '@/utils/clock'
import {dayInChina} from '@/utils/date'

/**
 * The position is the number of days from today: 0, 1 or 2.
 */
const NEXT_DAYS: MessageId[] = [
  'trade.preorder.table.deliveryTodayLabel',
  'trade.preorder.table.deliveryTomorrowLabel',
  'trade.preorder.table.deliveryLastDayLabel',
]

export const timeTexts = {
  delivery: {
    label: 'trade.preorder.table.deliveryTimeLabel',
    title: 'trade.preorder.table.deliveryModalTitle',
    missing: 'trade.preorder.error.deliveryTimeRequired',
    none: 'trade.preorder.table.noDeliveryTimes',
  },
  pickup: {
    label: 'trade.preorder.table.pickupTimeLabel',
    title: 'trade.preorder.table.pickupModalTitle',
    missing: 'trade.preorder.table.pickupTimeEmptyTip',
    none: 'trade.preorder.table.noPickupTimes',
  },
} as const

/** The store's times that aren't over. Some may be full. */
export const slotsOf = ({shopScheduleTimeList}: CalculatedOrder) =>
  (shopScheduleTimeList?.[0]?.arriveTimeList ?? []).filter((slot) => !isOver(slot))

export const isFree = (slot: TimeSlot) => slot.enable !== false && !isOver(slot)

/**
 * Slots without a key don't match anything, not even each other.
 */
export const isSameSlot = (one: TimeSlot | null | undefined, other: TimeSlot | null | undefined) =>
  !!one?.hashKey && one.hashKey === other?.hashKey

export const hoursOf = ({startTime, endTime}: TimeSlot) => [startTime, endTime].filter(Boolean).join('-')

const DAY = 24 * 60 * 60 * 1000

/** Finds texts such as "2026-12-27T16:00:00Z". All others already name the day at the store. */
const WITH_TIME_ZONE = /:.*(Z|[+-]\d\d:?\d\d)$/

/** Writes the day at the store as "2026-12-28". */
function dayOf(day: TimeSlot['day']) {
  // For example, "2024-04-01T16:00:00+0000" is midnight in China and yields "2024-04-02". Without
  // the offset the same text keeps its own date, 1 April.
  const text = String(day ?? '')
  // Not every phone can read "+0800", but all can read "+08:00".
  const moment = WITH_TIME_ZONE.test(text) ? Date.parse(text.replace(/(\d\d)(\d\d)$/, '$1:$2')) : text
  return dayInChina(moment) || text.slice(0, 10)
}

/**
 * Both dates are parsed as midnight UTC, so the difference is a whole number of days.
 */
const daysUntil = (day: TimeSlot['day']) => (Date.parse(dayOf(day)) - Date.parse(dayOf(timeInChina()))) / DAY

/** The last slot of a day can end at "00:00". */
export const isOver = ({day, startTime = '', endTime = ''}: TimeSlot) =>
  !!day && `${dayOf(day)} ${endTime > startTime ? endTime : '24:00'}` <= timeInChina()

export function dayLabel(day: TimeSlot['day']) {
  // Past days and those from the third day on, such as -1 or 3, find no entry and show their date.
  const near = NEXT_DAYS[daysUntil(day)]
  return near ? t(near) : dayOf(day)
}

export const isLaterDay = ({day}: TimeSlot) => daysUntil(day) > 0

export function describeSlot(slot: TimeSlot, earliest: TimeSlot | null | undefined) {
  const isEarliest = isSameSlot(slot, earliest)
  // The earliest time leaves out the day if it's today, but names any other: "最早送达 | 明天
  // 10:00-10:30".
  return [
    isEarliest && t('trade.preorder.table.earliestDeliveryLabel'),
    !(isEarliest && daysUntil(slot.day) === 0) && dayLabel(slot.day),
    hoursOf(slot),
  ]
    .filter(Boolean)
    .join(' ')
}
