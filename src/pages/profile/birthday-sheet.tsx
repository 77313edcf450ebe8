import {useState} from 'react'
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
  /** The account may load while somebody turns the wheels. */
  const [turned, setTurned] = useState<Date>()
  return (
    <DatePicker
      mode="date"
      title={t('user.userInfo.birthday')}
      value={turned ?? readDate(day) ?? new Date(1970, 0, 1)}
      maxDate={dayjs().toDate()}
      visible={visible}
      onChange={setTurned}
      onConfirm={(chosen) => {
        onClose()
        onChoose(chosen)
      }}
      onCancel={onClose}
    />
  )
}
