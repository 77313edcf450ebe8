/*
 * Signs in with an account name, e-mail address or mobile number and a password. The return key
 * and the button both start `send` through the `signIn` of the page. It checks the fields, then
 * whether a picture has to be copied, then the consent, and sends only when all three are settled.
 * Each stop on the way returns false, which keeps the page from finishing a login.
 */
import {useRef, useState} from 'react'
import {
  getApiUserWebLoginLoginCaptchaChallenge as needsCaptcha,
  postApiUserWebLoginBuyerIdentify,
} from '@/api/user/login'
import {CaptchaField} from '@/components/account/image-captcha/field'
import {LoginField} from '@/components/account/login-field'
import {loginTexts} from '@/components/account/phone-proof/texts'
import {SubmitButton} from '@/components/account/submit-button'
import {LoginConsent} from '@/components/account/login-consent'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {toMobile} from '@/utils/mobile'
import {styles} from './style'

interface Account {
  identify: string
  password: string
  /**
   * Missing until the backend has asked for a picture, as its field isn't drawn before.
   */
  captcha?: string
}

/** Browsers fill in a number as "+86 199 0000 1234", and any account with a blank at its end. */
function toAccount(typed: string) {
  const mobile = toMobile(typed)
  const isName = /[\p{L}_]/u.test(typed) // A name or an e-mail address may contain a mobile number.
  // "+86 199 0000 1234" has no letters and becomes "19900001234". "xiaoman " has letters, so it
  // only loses its blank.
  return !isName && MOBILE_NUMBER_REG.test(mobile) ? mobile : typed.trim()
}

interface Props {
  agree: boolean
  setAgree: (hasAgreed: boolean) => void
  /** `send` resolves to false if nothing was sent yet, for example because a field is empty. */
  signIn: (send: () => Promise<boolean>) => void
  isBusy: boolean
}

export function PasswordLogin({agree, setAgree, signIn, isBusy}: Props) {
  const form = useRef<FormHandle<Account>>(null)
  // A ref is enough, because the token is only read when sending and never drawn. `CaptchaField`
  // replaces it through `getToken`.
  const token = useRef('')
  // Never set back while the form is mounted: once a picture was asked for, each further try needs
  // its letters.
  const [hasCaptcha, setCaptcha] = useState(false)

  async function send() {
    const {values} = await form.current!.submitFields()
    if (!values) return false
    // Asked anew at each try, since wrong passwords can change the answer, until it is yes once.
    // That try ends here, because the field has only just appeared and is still empty.
    if (!hasCaptcha && (await needsCaptcha({identify: values.identify}))) {
      setCaptcha(true)
      return false
    }
    if (!agree) {
      Toast.info(t('user.login.notAgreedToTerms'))
      return false
    }
    // Reached only with valid fields and the consent. If the request throws, `return true` is
    // skipped and the login isn't finished.
    await postApiUserWebLoginBuyerIdentify({...values, token: token.current, isApp: true})
    return true
  }
  const submit = () => signIn(send)

  return (
    <>
      <Section flush>
        <FormBuilder<Account> ref={form}>
          <LoginField<Account>
            name="identify"
            texts={{placeholder: 'user.login.identify', required: 'user.login.pleaseEnterIdentify'}}
            tidy={toAccount}
            fieldProps={{autoCapitalize: 'none', autoCorrect: false, autoComplete: 'username'}}
          />
          {hasCaptcha && <CaptchaField texts={loginTexts.captcha} getToken={(next) => void (token.current = next)} />}
          <LoginField<Account>
            name="password"
            texts={{placeholder: 'user.common.password', required: 'user.common.pleaseEnterPassword'}}
            isLast
            isPassword
            fieldProps={{
              autoComplete: 'current-password',
              returnKeyType: 'go',
              onSubmitEditing: submit,
            }}
          />
        </FormBuilder>
      </Section>
      <LoginConsent {...{agree, setAgree}} />
      <Touchable role="link" style={styles.forgotten} onPress={() => NavigationService.navigate('ForgetPassword')}>
        <Text style={styles.forgottenText}>{t('user.forgetPassword.forgetPassword')}</Text>
      </Touchable>
      <SubmitButton loading={isBusy} onPress={submit}>
        {t('user.common.login')}
      </SubmitButton>
    </>
  )
}
