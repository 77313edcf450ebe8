/*
 * Proves that the user holds the account's present number. The number comes from the account, a
 * code is sent to it, and `check` exchanges the typed code for a token. `onProved` gets this token
 * and is called only if the check succeeds, so a wrong code leaves the user at this step.
 */
import {
  postApiUserWebMobileResetCheckSmsCode as checkCode,
  postApiUserWebMobileResetSendSms as sendSms,
} from '@/api/user/mobile'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {ProofForm} from '@/components/account/proof-form'
import {useOneTimeCode} from '@/components/account/use-one-time-code'
import {useAccount} from '@/pages/settings/shared/use-account'
import {refuse} from '@/services/failures'
import {t} from '@/services/intl'

const texts = {
  ...accountTexts,
  mobile: {placeholder: 'user.updatePhone.oldPhone', required: 'user.updatePhone.pleaseEnterOldPhoneNumber'},
} as const
/**
 * Shared by the sending and the checking of the code, so both requests carry the same values.
 */
const notice = {noticeToken: '', noticeType: 'SMS'} as const

export function OldNumber({onProved}: {onProved: (verifyToken: string) => void}) {
  const {mobile = ''} = useAccount()
  const check = useOneTimeCode(async ({mobile: receiver, captcha, smsCode: verifyCode}) => {
    const answer = await checkCode({...notice, receiver, captcha, verifyCode, needVerifyToken: true})
    // A missing answer is refused like a wrong code. A passed check without a token still counts
    // as proved.
    return answer?.passed ? (answer.verifyToken ?? '') : refuse(t(texts.smsCode.wrong))
  })
  return (
    <ProofForm
      ownNumber={mobile}
      texts={texts}
      sendCode={({mobile: receiver, captcha, token}) => sendSms({...notice, token, receiver, captcha})}
      onSubmit={async (proof) => onProved(await check(proof))}
    >
      {t('user.updatePhone.nextStep')}
    </ProofForm>
  )
}
