import {backendNow} from '@/utils/clock'

/**
 * The milliseconds until a moment, for a `RestTimeCountdown`. They are rounded up to whole seconds. If the countdown
 * ended too early, the backend would be asked before anything has changed.
 */
export const restTimeUntil = (moment: number) => Math.ceil((moment - backendNow()) / 1000) * 1000
