/*
 * Lets the user pick a birthday up to today. The picker starts at the given day, or at 1 January
 * 1970 if `readDate` finds none.
 */
import dayjs from 'dayjs'
import {DatePicker} from '@/kit/date-picker'
import {t} from '@/services/intl'
import {readDate} from '@/utils/date'

interface Props {
  visible: boolean
  onClose: () => void
  /** A date such as "1992-05-20". */
  day: string
  onChoose: (day: Date) => void
}

export default function BirthdaySheet({visible, onClose, day, onChoose}: Props) {
  return (
    <DatePicker
      mode="date"
      title={t('user.userInfo.birthday')}
      value={readDate(day) ?? new Date(1970, 0, 1)}
      maxDate={dayjs().toDate()}
      visible={visible}
      onConfirm={(chosen) => {
        // Closes first, so that the sheet doesn't stay open during the save.
        onClose()
        onChoose(chosen)
      }}
      onCancel={onClose}
    />
  )
}
