/*
 * Has a code sent to the new number and then asks the backend to make the change, with the token
 * from the first step as proof. Afterwards it updates the shared user, tells the result and goes
 * back. The number that holds in the end can differ from the typed one, so the steps after the
 * request use the one that `changeOnce` returns.
 */
import {postApiUserWebMobileReset as changeNumber, postApiUserWebMobileResetSendSms as sendSms} from '@/api/user/mobile'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {ProofForm} from '@/components/account/proof-form'
import {useFinalRequest} from '@/hooks/use-final-request'
import {tellUnsent} from '@/hooks/use-safe-retry'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {findSignedInUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {countUse} from '@/services/usage-counter'

const texts = {
  ...accountTexts,
  mobile: {
    ...accountTexts.mobile,
    placeholder: 'user.updatePhone.newPhoneNumber',
    required: 'user.updatePhone.pleaseEnterNewPhoneNumber',
  },
} as const

export function NewNumber({verifyToken}: {verifyToken: string}) {
  const isStillShown = useStillShown()
  // Tells whether an earlier try has worked after all, by looking up the number of the signed-in
  // user. If no user is found, the answer is no.
  const changeOnce = useFinalRequest(async (wanted: string) => (await findSignedInUser())?.mobile === wanted)
  return (
    <ProofForm
      texts={texts}
      sendCode={({mobile: receiver, captcha, token, prefix: mobilePrefix}) =>
        sendSms({noticeToken: '', noticeType: 'SMS', token, receiver, captcha, mobilePrefix})
      }
      onSubmit={async ({mobile: typed, captcha, smsCode: verifyCode, prefix: mobilePrefix}) => {
        const request = {receiver: typed, captcha, verifyCode, mobilePrefix, verifyToken}
        // Example: the answer for one number is lost and the user then types another. If the first
        // change has worked, the first number comes back. It goes into the shared user, and
        // `tellUnsent` runs instead of the message of success.
        const mobile = await changeOnce(() => changeNumber(request), typed)
        void countUse('mobile')
        await refresh('user', (now) => ({...now, mobile}))
        if (mobile === typed) Toast.info(t('user.updatePhone.successfullyModified'), 2)
        else tellUnsent()
        if (await isStillShown(2000)) NavigationService.goBack()
      }}
    >
      {t('common.action.complete')}
    </ProofForm>
  )
}
