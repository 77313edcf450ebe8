import {
  postApiUserWebMobileResetCheckSmsCode as checkCode,
  postApiUserWebMobileResetSendSms as sendSms,
} from '@/api/user/mobile'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {ProofForm} from '@/components/account/proof-form'
import {useAccount} from '@/pages/settings/shared/use-account'
import {t} from '@/services/intl'

const texts = {
  ...accountTexts,
  mobile: {placeholder: 'user.updatePhone.oldPhone', required: 'user.updatePhone.pleaseEnterOldPhoneNumber'},
} as const
const notice = {noticeToken: '', noticeType: 'SMS'} as const

export function OldNumber({onProved}: {onProved: (verifyToken: string) => void}) {
  const {mobile = ''} = useAccount()
  return (
    <ProofForm
      ownNumber={mobile}
      texts={texts}
      sendCode={({mobile: receiver, captcha, token}) => sendSms({...notice, token, receiver, captcha})}
      onSubmit={async ({mobile: receiver, captcha, smsCode: verifyCode}) => {
        const answer = await checkCode({...notice, receiver, captcha, verifyCode, needVerifyToken: true})
        if (answer?.passed) onProved(answer.verifyToken ?? '')
      }}
    >
      {t('user.updatePhone.nextStep')}
    </ProofForm>
  )
}
