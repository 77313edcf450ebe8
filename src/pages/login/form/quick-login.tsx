/*
 * Signs a person in with a mobile number and a one-time code, next to the consent and the other
 * passwordless logins. The button and `onEnter` both hand `send` to the parent's `signIn`, which
 * shows its progress through `isBusy`. `hasAgreed` guards three paths, the code request, `send`
 * and `OtherLogins`, so each of them asks for consent before it goes on.
 */
import {useRef} from 'react'
import {postApiUserWebLoginLoginBySmsCode, postApiUserWebLoginLoginSendSmsCode} from '@/api/user/login'
import {getLoginExtra} from '@/components/account/login-extra'
import {PhoneProof} from '@/components/account/phone-proof'
import type {PhoneProofHandle} from '@/components/account/phone-proof'
import {SubmitButton} from '@/components/account/submit-button'
import {useOneTimeCode} from '@/components/account/use-one-time-code'
import {LoginConsent} from '@/components/account/login-consent'
import {Section} from '@/components/common/section'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {findSignedInUser} from '@/services/login'
import {OtherLogins} from './other-logins'

interface Props {
  agree: boolean
  setAgree: (agree: boolean) => void
  /** `send` resolves to false if nothing was sent yet, for example because a field is empty. */
  signIn: (send: () => Promise<boolean>) => void
  isBusy: boolean
}

/** All ways to sign in without a password. A new mobile number gets an account. */
export function QuickLogin({agree, setAgree, signIn, isBusy}: Props) {
  const proof = useRef<PhoneProofHandle>(null)

  function hasAgreed() {
    if (!agree) Toast.info(t('user.login.notAgreed'))
    return agree
  }

  // `token` is taken out of the checked values, so the login request doesn't carry it.
  // `getLoginExtra()` is read anew for each request and not once per render.
  const logIn = useOneTimeCode(
    ({token: _, ...values}) => postApiUserWebLoginLoginBySmsCode({...values, extra: getLoginExtra(), isApp: true}),
    findSignedInUser,
  )

  // Without consent the fields aren't checked, so the person sees the toast alone. A failed
  // request rejects and doesn't resolve to false.
  async function send() {
    const checked = hasAgreed() && (await proof.current!.check())
    if (checked) await logIn(checked)
    return !!checked
  }
  const submit = () => signIn(send)

  return (
    <>
      <Section flush>
        <PhoneProof ref={proof} sendCode={postApiUserWebLoginLoginSendSmsCode} maySend={hasAgreed} onEnter={submit} />
      </Section>
      <LoginConsent {...{agree, setAgree}} />
      <SubmitButton loading={isBusy} onPress={submit}>
        {t('user.common.login')}
      </SubmitButton>
      <OtherLogins {...{hasAgreed, signIn, isBusy}} />
    </>
  )
}
