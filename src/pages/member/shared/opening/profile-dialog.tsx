/*
 * Collects the two missing answers in a modal and stores them at the backend. The choices live in
 * local state, which is filled from `known` only when the dialog mounts: a later change of that
 * prop has no effect until the parent gives a new key. After a save the dialog closes, the common
 * data is brought up to date, and `onSaved` lets the caller go on.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {forSamePerson} from '@/api/changes'
import {putSexAndBirthday} from '@/api/member/card'
import {OneOf} from '@/components/common/form-section/one-of'
import {InfoRow} from '@/components/common/info-row'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {DatePicker} from '@/kit/date-picker'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {getCommonData, refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {formatDate, readDate} from '@/utils/date'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  known: {sex?: string; birthdayStr?: string} | null
  onSaved: () => unknown
}

/**
 * The 1st of January 1970 in local time, as months count from 0. Only the picker gets it, as a
 * place to start from. `birthday` stays unset until the user confirms a date, so this day is never
 * saved unasked.
 */
const USUAL = new Date(1970, 0, 1)

/** Asks for the gender and the birthday, without which a merchant opens no card. */
export default function ProfileDialog({visible, onClose, known, onSaved}: Props) {
  // Nothing is chosen in advance, except for what the backend knows. A gender of "0" is unknown.
  const [sex, setSex] = useState(() => ['1', '2'].find((code) => code === known?.sex) ?? '')
  const [birthday, setBirthday] = useState(() => readDate(known?.birthdayStr))
  // Kept in state so that the picker gets the same object on each drawing. As the latest date, it
  // rules out a birthday in the future.
  const [today] = useState(() => new Date())
  // The same text is shown in the row, sent to the backend and written to the common data. The
  // button stays disabled while it is empty.
  const birthdayStr = formatDate(birthday, 'day')

  const [save, isBusy] = useSendOnce(async () => {
    // If this fails, nothing below runs: the dialog stays open with the user's answers, and
    // `onSaved` isn't called.
    await forSamePerson(putSexAndBirthday({sex, birthdayStr}))
    onClose()
    // While staff order for a customer, `user` is the employee. The customer's profile is kept only by the backend.
    if (!getCommonData().customerId)
      await refresh('user', (user) => ({...user, userDetail: {gender: Number(sex), birthday: birthdayStr}}))
    // Comes last, when the answers are stored and the common data is refreshed. It isn't awaited,
    // so this dialog's own busy state doesn't last as long as the caller's next steps.
    void onSaved()
  })

  return (
    <Modal
      alert
      visible={visible}
      title={t('member.openCard.completeProfile')}
      onClose={onClose}
      render={() => (
        <Button
          type="primary"
          capsule
          loading={isBusy}
          disabled={!sex || !birthdayStr}
          style={styles.save}
          onPress={() => void save()}
        >
          {t('common.modal.confirmBtn')}
        </Button>
      )}
    >
      <View style={styles.profile}>
        <View style={styles.question}>
          <Text style={styles.questionText}>{t('user.userInfo.sex')}</Text>
          <OneOf
            aria-label={t('user.userInfo.sex')}
            value={sex}
            options={[
              {value: '2', label: t('user.userInfo.woman')},
              {value: '1', label: t('user.userInfo.man')},
            ]}
            onChange={setSex}
          />
        </View>
        <DatePicker
          mode="date"
          title={t('member.openCard.birthday')}
          maxDate={today}
          value={birthday ?? USUAL}
          onConfirm={(chosen) => setBirthday(chosen)}
        >
          <InfoRow
            label={t('member.openCard.birthday')}
            value={birthdayStr}
            placeholder={t('common.activityText.placeSelect')}
          />
        </DatePicker>
      </View>
    </Modal>
  )
}
