/*
 * Edits one field of the checkout draft, the presale number. The field starts with the number in
 * the draft, typing changes only local state, and the button normalises and checks the text before
 * it writes to the draft and goes back. A refused number shows a short message and leaves both
 * draft and page as they are.
 */
import {useState} from 'react'
import {SubmitButton} from '@/components/account/submit-button'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import {useLeaveWithoutCheckout} from '@/hooks/use-leave-without-checkout'
import {useSendOnce} from '@/hooks/use-send-once'
import {InputItem} from '@/kit/input-item'
import {Toast} from '@/kit/toast'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {toMobile} from '@/utils/mobile'

const TOAST_SECONDS = 1

/** Changes the phone number that gets the notices about a presale. */
export default function ChangeMobile() {
  const {preOrderCommonData: choice} = useCommonData()
  useLeaveWithoutCheckout(!!choice)
  const [typed, setTyped] = useState(choice?.presaleMobile ?? '')

  const [save] = useSendOnce(async () => {
    // Blanks and country code go first, as the pattern is meant for the bare number: "+86 199 0000
    // 1234" becomes 19900001234. Text of blanks alone ends up empty and gets the hint for a
    // missing number.
    const presaleMobile = toMobile(typed)
    if (!presaleMobile) return Toast.info(t('order.preorder.pleaseEnterPhoneNumber'), TOAST_SECONDS)
    if (!MOBILE_NUMBER_REG.test(presaleMobile)) {
      return Toast.info(t('order.changeMobile.phoneNumberFormatWrong'), TOAST_SECONDS)
    }
    // Merges into the draft as it is at this moment, so that other choices, such as the pick-up
    // number, survive.
    await refresh('preOrderCommonData', (now) => ({...now, presaleMobile}))
    NavigationService.goBack()
  })

  return (
    <PageContainer title={t('order.preorder.modifyPhoneNumber')}>
      <Sections>
        <Section flush>
          <InputItem
            value={typed}
            alignment="left"
            placeholder={t('order.preorder.pleaseEnterPhoneNumber')}
            keyboardType="number-pad"
            onChange={setTyped}
          />
        </Section>
        <SubmitButton onPress={save}>{t('common.action.confirm')}</SubmitButton>
      </Sections>
    </PageContainer>
  )
}
