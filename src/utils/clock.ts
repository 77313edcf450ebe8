import {createStore} from 'zustand/vanilla'

/** The milliseconds by which the backend's clock is ahead of the phone's. Each test of a page begins with 0 again. */
const lead = createStore(() => 0)

/**
 * The time by the backend's clock, because the phone's may be wrong. Compare times of the shop with this, such as those
 * of campaigns, coupons and deliveries.
 */
export const backendNow = () => Date.now() + lead.getState()

/**
 * Puts the clock right if it contradicts an answer of the backend. `date` names the second in which the answer was
 * made, some time between `sentAt` and now. An answer that isn't fresh may be from a cache, and thus older. A clock that
 * is put right may be a moment slow, but never fast, so that no countdown ends before the backend knows of it.
 */
export function setClock(date: string | null, {sentAt, isFresh}: {sentAt: number; isFresh: boolean}) {
  const second = Date.parse(date ?? '')
  const least = second - Date.now()
  const most = isFresh ? second + 1000 - sentAt : Infinity
  if (lead.getState() < least || lead.getState() > most) lead.setState(least, true)
}

const CHINA_MS = 8 * 60 * 60 * 1000

/**
 * The date and time at the stores and couriers, which are all in China: "2026-12-28 14:30:00". Wherever the phone is,
 * the days and hours that they offer are compared with this.
 */
export const timeInChina = (moment = backendNow()) =>
  new Date(moment + CHINA_MS).toISOString().slice(0, 19).replace('T', ' ')
