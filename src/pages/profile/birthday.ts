import {t} from '@/services/intl'
import {formatBirthday} from '@/utils/birthday'

/** Writes a birthday in the same way as the wheels of the picker. */
export function writeBirthday(birthday: number | string | undefined) {
  const [year, month, day] = formatBirthday(birthday).split('-').map(Number)
  return year && month && day ? t('user.userInfo.day', {year, month, day}) : ''
}
