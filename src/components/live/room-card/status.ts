/*
 * Turns the status of a live room into the badge and the date line that its card shows.
 */
import type {LiveRoom} from '@/api/live'
import type {IconType} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'

interface Badge {
  text: MessageId
  icon: IconType
  colour: string
}

const onAir: Badge = {text: 'live.status.living', icon: 'live-broadcast', colour: themes.$groupPurchasing}

/**
 * A status that isn't listed has no badge, so callers must expect undefined.
 */
const badges: Record<string, Badge | undefined> = {
  LIVE: onAir,
  LIVING: onAir,
  SUSPEND: onAir,
  WAITING: {text: 'live.status.pre', icon: 'forecast', colour: themes.$tagStraightDownBg},
  COMPLETED: {text: 'live.status.end', icon: 'broadcast-end', colour: '#0F0F0F'},
  REPLAY: {text: 'live.status.review', icon: 'view-playback', colour: themes.$groupPurchasing},
}

/**
 * A finished room counts as a replay unless `closeReplay` is set: COMPLETED alone finds the badge
 * of REPLAY, and COMPLETED with a `closeReplay` of 1 finds its own. A missing status finds none.
 */
export const badgeOf = ({status, closeReplay}: Partial<LiveRoom>) =>
  badges[status === 'COMPLETED' && !closeReplay ? 'REPLAY' : (status ?? '')]

/** When a room opens, or the day on which it was on air. Empty for a room that is on air now. */
export function dateLineOf({status, startTime}: Partial<LiveRoom>, now = backendNow()) {
  const day = formatDate(startTime, 'custom', t('live.status.dayPattern'))
  if (status === 'COMPLETED') return day
  if (status !== 'WAITING' || !day) return ''
  const time = formatDate(startTime, 'custom', 'HH:mm')
  // If today is 14 June, a room that opens today at 19:30 gives "19:30", and one that opens
  // tomorrow gives "6月15日 19:30".
  return formatDate(startTime, 'day') === formatDate(now, 'day') ? time : `${day} ${time}`
}
