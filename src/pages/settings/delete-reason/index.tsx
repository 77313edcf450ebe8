/*
 * Asks why the user wants to delete the account and passes the answer to the `DestroyAccount` page
 * as route parameters. The chosen code and the typed text are local state; the code decides
 * whether the text field is shown and where the next step leads. Users with a new number are first
 * offered to change it, while the other reasons, and skipping the question, lead on to the
 * deletion.
 */
import {useState} from 'react'
import {LEAVING_REASON} from '@/api/user/account'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Choices} from '@/components/common/choices'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {InputItem} from '@/kit/input-item'
import {ask} from '@/pages/settings/shared/ask'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

const reasons = [
  {value: LEAVING_REASON.unused, label: 'user.logoutCause.unused'},
  {value: LEAVING_REASON.newNumber, label: 'user.logoutCause.newNumber'},
  {value: LEAVING_REASON.other, label: 'user.logoutCause.other'},
] as const

/** Users who only have a new phone number can keep their account. */
const offerNumberChange = () =>
  ask(
    t('user.logoutCause.newNumberHint'),
    () => NavigationService.replace('UpdatePhone'),
    t('user.updatePhone.modifyPhone'),
  )

export default function LogoutCause() {
  // Undefined until the first choice. The next button is disabled by `!SelectedId`, so no reason
  // may have the code 0, which is what skipping passes on.
  const [SelectedId, select] = useState<number>()
  const [InputItemText, setText] = useState('')

  // Drops the text once its field disappears. Otherwise a text that the user no longer sees would
  // go along with another reason. Pressing "other" again keeps it.
  const choose = (code: number) => {
    select(code)
    if (code !== LEAVING_REASON.other) setText('')
  }
  const goOn = () =>
    SelectedId === LEAVING_REASON.newNumber
      ? offerNumberChange()
      : NavigationService.navigate('DestroyAccount', {SelectedId, InputItemText})

  return (
    <PageContainer title={t('user.destroyAccount.logoutAccount')}>
      <Sections>
        <Section flush title={t('user.logoutCause.question')}>
          <Choices
            question={t('user.logoutCause.question')}
            choices={reasons.map(({value, label}) => ({value, label: t(label)}))}
            chosen={SelectedId}
            onChoose={choose}
          />
          {SelectedId === LEAVING_REASON.other && (
            <InputItem
              inline={false}
              rows={3}
              count={300}
              placeholder={t('user.logoutCause.placeholder')}
              value={InputItemText}
              onChange={setText}
            />
          )}
        </Section>
      </Sections>
      <BottomBar>
        <BarButton type="secondary" onPress={() => NavigationService.navigate('DestroyAccount', {SelectedId: 0})}>
          {t('user.logoutCause.skip')}
        </BarButton>
        <BarButton disabled={!SelectedId} onPress={goOn}>
          {t('user.destroyAccount.nextStep')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
