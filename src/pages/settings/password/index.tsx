/*
 * Changes the account's password or sets its first one. `save` checks the form, sends both
 * passwords and, on success, updates the shared user, shows a message and goes back. Across
 * several tries it remembers whether an answer was lost, because a refusal after that can mean
 * that the new password already holds. The account's `passwordExist` decides whether the old
 * password is asked for, and the update after a success changes this very value.
 */
import {useRef, useState} from 'react'
import {forSamePerson} from '@/api/changes'
import {getMessage, mayBeDone} from '@/api/request'
import {putApiUserWebPasswordChangePassword as changePassword} from '@/api/user/password'
import {LoginField} from '@/components/account/login-field'
import {passwordRules} from '@/components/account/login-field/password-rules'
import {SubmitButton} from '@/components/account/submit-button'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {useAccount} from '@/pages/settings/shared/use-account'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {errorModal} from '@/utils/dialogs'

interface Passwords {
  /** May be empty. The backend decides whether the account needs it. */
  oldPassword?: string
  newPassword: string
  confirmPassword: string
}

/** Users who have no password yet set their first one here. The form then doesn't ask for an old one. */
export default function UpdatePassword() {
  const {passwordExist} = useAccount()
  const [hasGivenFirst, setGivenFirst] = useState(false)
  const form = useRef<FormHandle<Passwords>>(null)
  // A ref, because the next run of `save` has to see it while no render depends on it. It stays
  // set for as long as the page lives, so each later refusal brings up the dialog too.
  const wasAnswerLost = useRef(false)

  const [save, isBusy, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    // The default replaces `undefined` only. A field that was never filled in or isn't shown is
    // thus sent as `null`.
    const {oldPassword = null, newPassword} = values
    // Example: the first try changes the password, but its answer is lost, so the ref is set. The
    // second try sends the same old password, which is now wrong, and is refused. This error isn't
    // one that `mayBeDone` accepts, so the second branch explains that the new password may hold.
    // If the second answer is lost as well, no dialog appears.
    try {
      await forSamePerson(changePassword({oldPassword, newPassword}))
    } catch (error) {
      // The backend can't be asked for a password. So if the first try has worked, the next one is refused.
      if (mayBeDone(error)) wasAnswerLost.current = true
      else if (wasAnswerLost.current && (await isStillShown())) {
        Toast.hide() // The dialog repeats its message.
        errorModal(t('user.updatePassword.mayHold'), getMessage(error, ''))
      }
      // Thrown again so that the steps for a success below don't run.
      throw error
    }
    setGivenFirst(!passwordExist) // Keeps the field for the old password from appearing while the page closes.
    // Has to follow `setGivenFirst`. If `passwordExist` turned true first, the form would briefly
    // meet the condition for showing the old password.
    await refresh('user', (now) => ({...now, passwordExist: true}))
    Toast.info(t('user.updatePassword.modifiedSuccessfully'), 2)
    // The 2000 ms equal the 2 seconds of the message, so it can be read before the page closes.
    if (await isStillShown(2000)) NavigationService.goBack()
  })

  // Speaks up only if both fields are filled, since an empty one has its own `required` text.
  // "Better-1" against "Better-2" throws, and the error's message is what the user reads. As the
  // function is async, the form gets a rejected promise.
  async function repeatsNewPassword(_: unknown, typed?: string) {
    const newPassword = form.current?.getFieldValue('newPassword')
    if (typed && newPassword && typed !== newPassword) throw new Error(t('user.forgetPassword.doNotMatchPleaseReEnter'))
  }

  return (
    <PageContainer title={t('user.updatePassword.modifyPassword')}>
      <Sections>
        <Section flush>
          <FormBuilder ref={form}>
            {passwordExist && !hasGivenFirst && (
              <LoginField<Passwords>
                name="oldPassword"
                texts={{placeholder: 'user.updatePassword.oldPassword'}}
                isPassword
                fieldProps={{autoComplete: 'current-password'}}
              />
            )}
            <LoginField<Passwords>
              name="newPassword"
              texts={{
                placeholder: 'user.updatePassword.newPassword',
                required: 'user.updatePassword.pleaseEnterNewPassword',
              }}
              isPassword
              fieldProps={{autoComplete: 'new-password'}}
              rules={passwordRules()}
            />
            <LoginField<Passwords>
              name="confirmPassword"
              texts={{
                placeholder: 'user.updatePassword.confirmPassword',
                required: 'user.updatePassword.pleaseEnterConfirmPassword',
              }}
              isPassword
              fieldProps={{autoComplete: 'new-password'}}
              isLast
              rules={[{validator: repeatsNewPassword}]}
            />
          </FormBuilder>
        </Section>
        <SubmitButton loading={isBusy} onPress={save}>
          {t('user.updatePassword.ok')}
        </SubmitButton>
      </Sections>
    </PageContainer>
  )
}
