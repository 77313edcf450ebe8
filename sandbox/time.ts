// All times are in milliseconds. Rules count from a call's `now`, which tests can put forward.

export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** All shops are in one time zone, wherever the sandbox runs. */
export const ZONE = 8 * HOUR

export const startOfDay = (at: number) => Math.floor((at + ZONE) / DAY) * DAY - ZONE
