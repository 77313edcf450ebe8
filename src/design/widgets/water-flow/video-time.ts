import {padZero} from '@/kit/countdown/time-left'

/** The length of a video, such as "01:15" or "01:02:05". It is "--:--" until the length is known. */
export function formatVideoTime(seconds: number) {
  if (!Number.isFinite(seconds) || seconds < 1) return '--:--'
  const hours = Math.floor(seconds / 3600)
  return [...(hours ? [hours] : []), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60].map(padZero).join(':')
}
