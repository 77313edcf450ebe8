import {useImperativeHandle, useLayoutEffect, useRef} from 'react'
import type {Ref} from 'react'
import {AreaCodeMobile} from '@/components/account/area-code-mobile'
import type {ImageCaptchaHandle} from '@/components/account/image-captcha'
import {CaptchaField} from '@/components/account/image-captcha/field'
import {LoginField} from '@/components/account/login-field'
import {Sms} from '@/components/account/sms'
import {DEFAULT_AREA_CODE_MOBILE} from '@/constants/phone-area'
import {MOBILE_NUMBER_REG, MOBILE_SMS_REG} from '@/constants/patterns'
import {themes} from '@/constants/themes'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {toMobile} from '@/utils/mobile'
import {loginTexts} from './texts'
import type {Proof, ProofTexts} from './texts'

/** What goes with the fields: the picture's token and the country's calling code. */
interface Beside {
  token: string
  prefix: number | string
}

export type CheckedProof = Proof & Beside

export interface PhoneProofHandle {
  /** What was filled in, of all fields or those named; nothing if one is wrong, which the person has been told. */
  check(names?: (keyof Proof)[]): Promise<CheckedProof | undefined>
}

interface Props {
  /** Has the code sent to the number. If that fails, a new picture comes. */
  sendCode: (proof: Omit<Proof, 'smsCode'> & Beside) => Promise<unknown>
  /** Asked before anything is checked or sent. */
  maySend?: () => boolean
  /** The account's own number, which can't be changed here. */
  ownNumber?: string
  texts?: ProofTexts
  ref?: Ref<PhoneProofHandle>
}

/**
 * The three fields by which a person proves that a mobile number is theirs. Every page that asks for it differs only in
 * where the code and the proof are sent.
 */
export function PhoneProof({sendCode, maySend = () => true, ownNumber, texts = loginTexts, ref}: Props) {
  const form = useRef<FormHandle<Proof>>(null)
  const picture = useRef<ImageCaptchaHandle>(null)
  const beside = useRef<Beside>({token: '', prefix: DEFAULT_AREA_CODE_MOBILE.value})

  const check = async (names?: (keyof Proof)[]) => {
    const {values} = await form.current!.submitFields(names)
    return values && {...values, ...beside.current}
  }
  useImperativeHandle(ref, () => ({check}))

  // The account may come after the page. When it goes, because it was deleted here, the form stays as it is.
  useLayoutEffect(() => {
    if (ownNumber) form.current!.setFieldValue('mobile', ownNumber)
  }, [ownNumber])

  async function onSendSms() {
    if (!maySend()) return undefined
    const proof = await check(['mobile', 'captcha'])
    if (!proof) return undefined
    try {
      return await sendCode(proof)
    } catch (error) {
      picture.current?.refresh()
      throw error
    }
  }

  return (
    <FormBuilder<Proof> ref={form} borderRadius={themes.$radius_common}>
      {ownNumber === undefined ? (
        <LoginField<Proof>
          name="mobile"
          texts={texts.mobile}
          pattern={MOBILE_NUMBER_REG}
          label={<AreaCodeMobile setMobilePre={(prefix) => void (beside.current.prefix = prefix)} />}
          normalize={toMobile}
          // As a phone fills it in, the number has blanks and a country code.
          fieldProps={{maxLength: '+86 199 0000 1234'.length, keyboardType: 'phone-pad', autoComplete: 'tel'}}
        />
      ) : (
        // It may be one that nobody could sign in with here: it came from another system, or from abroad.
        <LoginField<Proof> name="mobile" texts={texts.mobile} fieldProps={{disabled: true}} />
      )}
      <CaptchaField ref={picture} texts={texts.captcha} getToken={(token) => void (beside.current.token = token)} />
      <LoginField<Proof>
        name="smsCode"
        texts={texts.smsCode}
        pattern={MOBILE_SMS_REG}
        last
        fieldProps={{
          maxLength: 6,
          keyboardType: 'number-pad',
          autoComplete: 'one-time-code',
          extra: <Sms onSendSms={onSendSms} />,
        }}
      />
    </FormBuilder>
  )
}
