/*
 * Resets a password in two steps on one page. The first step collects a mobile number and the code
 * sent to it by SMS, and what the backend answers to them is kept in state. As soon as that answer
 * is there, the second step replaces the first and uses it to set the password. A failed check
 * stores nothing, so the first step stays.
 */
import {useState} from 'react'
import {postApiUserWebPasswordResetSmsCodeVerify, postApiUserWebPasswordSendSms} from '@/api/user/password'
import {ProofForm} from '@/components/account/proof-form'
import {useOneTimeCode} from '@/components/account/use-one-time-code'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {t} from '@/services/intl'
import {NewPassword} from './new-password'

/** Sets a new password for people who can prove their mobile number. */
export default function ForgetPassword() {
  const [proof, setProof] = useState<{mobile: string; verifyToken: string}>()
  // The form says `prefix` where both endpoints expect `mobilePrefix`, so the name is changed here
  // and again in `sendCode`.
  const check = useOneTimeCode(({mobile, smsCode, prefix: mobilePrefix, token}) =>
    postApiUserWebPasswordResetSmsCodeVerify({mobile, smsCode, mobilePrefix, token}),
  )
  return (
    <PageContainer title={t('user.forgetPassword.forgetPassword')}>
      <Sections>
        {proof ? (
          <NewPassword proof={proof} />
        ) : (
          <ProofForm
            needs={['mobile', 'smsCode']}
            sendCode={({prefix: mobilePrefix, ...letters}) => postApiUserWebPasswordSendSms({...letters, mobilePrefix})}
            onSubmit={async (proof) => setProof(await check(proof))}
          >
            {t('user.updatePhone.nextStep')}
          </ProofForm>
        )}
      </Sections>
    </PageContainer>
  )
}
