import dayjs from 'dayjs'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

type Birthday = number | string | Date | undefined

/** "1992-05-20", as the backend wants it. It may have come as a time. Nothing: "". */
export const toDay = (birthday: Birthday) =>
  birthday || birthday === 0 ? formatDate(dayjs(birthday).valueOf(), 'day') : ''

/** As the wheels say it. */
export function writeBirthday(birthday: Birthday) {
  const [year, month, day] = toDay(birthday).split('-').map(Number)
  return year && month && day ? t('user.userInfo.day', {year, month, day}) : ''
}
