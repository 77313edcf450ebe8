// Moments are milliseconds, as the backend writes them. They count from a call's `now`, which tests can put forward.

export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** The shops are in one time zone, wherever this runs. */
export const ZONE = 8 * HOUR

/** Their last midnight. */
export const startOfDay = (at: number) => Math.floor((at + ZONE) / DAY) * DAY - ZONE
