import type {LiveRoom} from '@/api/live'
import type {IconType} from '@/components/common/icon'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

interface Badge {
  text: MessageId
  icon: IconType
  colour: string
}

const onAir: Badge = {text: 'live.status.living', icon: 'live-broadcast', colour: '#FF2D6A'}

const badges: Record<string, Badge | undefined> = {
  LIVE: onAir,
  LIVING: onAir,
  SUSPEND: onAir,
  WAITING: {text: 'live.status.pre', icon: 'forecast', colour: '#FFA62A'},
  COMPLETED: {text: 'live.status.end', icon: 'broadcast-end', colour: '#0F0F0F'},
  REPLAY: {text: 'live.status.review', icon: 'view-playback', colour: '#FF2D6A'},
}

export const badgeOf = ({status, closeReplay}: Partial<LiveRoom>) =>
  badges[status === 'COMPLETED' && !closeReplay ? 'REPLAY' : (status ?? '')]

/** When a room opens, or when it was on air. Empty for one that is on air now. */
export function dateLineOf({status, startTime}: Partial<LiveRoom>, now = Date.now()) {
  const day = formatDate(startTime, 'custom', t('live.status.dayPattern'))
  if (status === 'COMPLETED') return day
  if (status !== 'WAITING' || !day) return ''
  const time = formatDate(startTime, 'custom', 'HH:mm')
  return formatDate(startTime, 'day') === formatDate(now, 'day') ? time : `${day} ${time}`
}
