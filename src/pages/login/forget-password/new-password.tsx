/*
 * Takes the new password twice, compares the entries on the device, and sends them with the number
 * and the token from the earlier SMS check. After success it shows a message and then goes back to
 * the page before.
 */
import {useRef} from 'react'
import {postApiUserWebPasswordResetBySmsVerifyToken} from '@/api/user/password'
import {LoginField} from '@/components/account/login-field'
import {passwordRules} from '@/components/account/login-field/password-rules'
import {SubmitButton} from '@/components/account/submit-button'
import {Section} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Passwords {
  password: string
  confirm: string
}

/**
 * In seconds for the toast and in milliseconds for the wait: 2 becomes 2000 below, so the page is
 * left when the message has had its time.
 */
const TOAST_SECONDS = 2

export function NewPassword({proof: {mobile, verifyToken}}: {proof: {mobile: string; verifyToken: string}}) {
  const form = useRef<FormHandle<Passwords>>(null)

  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    // Only the first field gets `passwordRules()`. This comparison holds the second to them as
    // well, since equal entries obey the same rules.
    if (values.password !== values.confirm) {
      Toast.info(t('user.forgetPassword.doNotMatchPleaseReEnter'))
      return
    }
    // The one number goes out under two names, `receiver` and `mobile`.
    const proof = {receiver: mobile, mobile, verifyToken}
    await postApiUserWebPasswordResetBySmsVerifyToken({...values, ...proof})
    Toast.info(t('user.forgetPassword.resetSuccess'), TOAST_SECONDS)
    // Whoever has left the page during the two seconds must not be taken back from where they are
    // now.
    if (await isStillShown(TOAST_SECONDS * 1000)) NavigationService.goBack()
  })

  return (
    <>
      <Section flush>
        <FormBuilder<Passwords> ref={form}>
          <LoginField<Passwords>
            name="password"
            texts={{placeholder: 'user.common.password', required: 'user.forgetPassword.pleaseSetPassword'}}
            isPassword
            fieldProps={{autoComplete: 'new-password'}}
            rules={passwordRules()}
          />
          <LoginField<Passwords>
            name="confirm"
            texts={{
              placeholder: 'user.updatePassword.confirmPassword',
              required: 'user.updatePassword.pleaseEnterConfirmPassword',
            }}
            isPassword
            fieldProps={{autoComplete: 'new-password'}}
            isLast
          />
        </FormBuilder>
      </Section>
      <SubmitButton loading={isBusy} onPress={submit}>
        {t('common.action.complete')}
      </SubmitButton>
    </>
  )
}
