/**
 * Turns the milliseconds between two moments into whole seconds, then into days, hours, minutes
 * and seconds, and writes these as text.
 */
export interface TimeLeft {
  days: number
  hours: number
  minutes: number
  seconds: number
}

/** 0 if `end` has passed or isn't a valid date. */
export const getSecondsLeft = (end: number, now: number) => Math.max(0, Math.floor((end - now) / 1000)) || 0

/**
 * 93784 seconds give 1 day, 26 % 24 = 2 hours, 1563 % 60 = 3 minutes and 4 seconds.
 */
export const split = (seconds: number): TimeLeft => ({
  days: Math.floor(seconds / 86400),
  hours: Math.floor(seconds / 3600) % 24,
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
})

export const padZero = (value: number) => (value < 10 ? `0${value}` : value)

export type Accuracy = 'day' | 'hour' | 'minute' | 'second'

/** Writes a text such as "02 13:05:09". */
export function write({days, hours, minutes, seconds}: TimeLeft, accuracy: Accuracy) {
  const clock = {day: [], hour: [hours], minute: [hours, minutes], second: [hours, minutes, seconds]}[accuracy]
  // For "day" the clock part is empty and is filtered out, so no space trails.
  return [padZero(days), clock.map(padZero).join(':')].filter(Boolean).join(' ')
}
