import dayjs from 'dayjs'
import {FORMAT} from '@/constants/dates'
import {backendNow, timeInChina} from './clock'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

type Time = number | string | Date | null | undefined

function readTime(value: Time) {
  const given = typeof value === 'string' ? value.trim() : value
  return dayjs(given || given === 0 ? Number(given) : NaN)
}

/**
 * Formats a time in the phone's time zone. A text must hold milliseconds. The type "time" gives date and time, "day"
 * only the date, and any other type uses `pattern`. A missing or unreadable time gives "".
 */
export function formatDate(value: Time, type: 'time' | 'day' | 'custom' | '' | null = 'time', pattern?: string) {
  const time = readTime(value)
  if (!time.isValid()) return ''
  const chosen = {time: FORMAT.dTime, day: FORMAT.dDate, custom: pattern}[type || 'custom'] || FORMAT.dTime
  // dayjs writes years and days in capitals: "YYYY-MM-DD".
  return chosen.replace(/y+|M+|d+|H+|m+|s+/g, (field) => time.format(field.replace(/[yd]/g, (c) => c.toUpperCase())))
}

/**
 * The first or last day on which something is valid, such as a gift card: "2026-12-31". The day ends when it ends in
 * China, wherever the phone is. A missing or unreadable time gives "".
 */
export function dayInChina(value: Time) {
  const time = readTime(value)
  return time.isValid() ? timeInChina(time.valueOf()).slice(0, 10) : ''
}

/** For fields in which people choose a date. A missing or unreadable date gives undefined. */
export function readDate(value: Time) {
  const date = dayjs(value ?? NaN)
  return date.isValid() ? date.toDate() : undefined
}

/** The time left until `target`. Once that has passed, the numbers are negative. */
export function calculateTimeDiff(target: number | string | Date, now = backendNow()) {
  const left = new Date(target).getTime() - now
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  }
}

/**
 * "20260614093000" → milliseconds. Promotions send the backend's time in this form, which is China's; numbers are
 * returned as they are.
 */
export function getTimestamp(time: number | string) {
  if (typeof time === 'number') return time
  if (!/^\d{14}$/.test(time)) return NaN
  return Date.parse(time.replace(/(....)(..)(..)(..)(..)(..)/, '$1-$2-$3T$4:$5:$6+08:00'))
}

/** "08:30:00" → "08:30". A missing time gives "". */
export const withoutSeconds = (time?: string | null) => time?.replace(/^(\d+:\d+):\d+$/, '$1') ?? ''
