import {useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import type {Ref} from 'react'
import {AreaCodeMobile} from '@/components/account/area-code-mobile'
import type {ImageCaptchaHandle} from '@/components/account/image-captcha'
import {CaptchaField} from '@/components/account/image-captcha/field'
import {LoginField} from '@/components/account/login-field'
import {Sms} from '@/components/account/sms'
import {DEFAULT_AREA_CODE_MOBILE} from '@/constants/phone-area'
import {MOBILE_NUMBER_REG, MOBILE_SMS_REG} from '@/constants/patterns'
import {themes} from '@/constants/themes'
import {useForm, useWatch} from '@/kit/field-form'
import {FormBuilder} from '@/kit/form-builder'
import type {FormHandle} from '@/kit/form-builder'
import {toMobile} from '@/utils/mobile'
import {loginTexts} from './texts'
import type {Proof, ProofTexts} from './texts'

interface ProofExtras {
  token: string
  prefix: number | string
}

export type CheckedProof = Proof & ProofExtras

export interface PhoneProofHandle {
  /** Checks all fields, or only those named. If one is wrong, the form says so, and the answer is `undefined`. */
  check(names?: (keyof Proof)[]): Promise<CheckedProof | undefined>
}

interface Props {
  /** Asks the backend to send the code. A failure loads a new picture. */
  sendCode: (proof: Omit<Proof, 'smsCode'> & ProofExtras) => Promise<unknown>
  /** A `false` stops the request for a code, before any field is checked. */
  maySend?: () => boolean
  /** The account's number. The field shows it and can't be changed. */
  ownNumber?: string
  texts?: ProofTexts
  /** Called by Enter in the last field. */
  onEnter?: () => void
  ref?: Ref<PhoneProofHandle>
}

/** The three fields by which a person proves that a mobile number is theirs: number, picture and text message. */
export function PhoneProof({sendCode, maySend = () => true, ownNumber, texts = loginTexts, onEnter, ref}: Props) {
  const form = useRef<FormHandle<Proof>>(null)
  const picture = useRef<ImageCaptchaHandle>(null)
  const token = useRef('')
  const [prefix, setPrefix] = useState<ProofExtras['prefix']>(DEFAULT_AREA_CODE_MOBILE.value)
  const [store] = useForm<Proof>()
  const mobile = useWatch('mobile', store)

  const check = async (names?: (keyof Proof)[]) => {
    const {values} = await form.current!.submitFields(names)
    return values && {...values, token: token.current, prefix}
  }
  useImperativeHandle(ref, () => ({check}))

  // The account may load after the page. Once the user has deleted the account, the field keeps its number.
  useLayoutEffect(() => {
    if (ownNumber) form.current!.setFieldValue('mobile', ownNumber)
  }, [ownNumber])

  async function onSendSms() {
    const proof = maySend() && (await check(['mobile', 'captcha']))
    if (!proof) return false
    try {
      await sendCode(proof)
      return true
    } catch (error) {
      picture.current?.refresh()
      throw error
    }
  }

  return (
    <FormBuilder<Proof> ref={form} form={store} borderRadius={themes.$radius_common}>
      {ownNumber === undefined ? (
        <LoginField<Proof>
          name="mobile"
          texts={texts.mobile}
          pattern={MOBILE_NUMBER_REG}
          label={<AreaCodeMobile onCallingCode={setPrefix} />}
          normalize={toMobile}
          // Phones may fill in a number with blanks and a country code, so the field must have room for them.
          fieldProps={{maxLength: '+86 199 0000 1234'.length, keyboardType: 'phone-pad', autoComplete: 'tel'}}
        />
      ) : (
        // An account's own number isn't checked: it may come from another system or from abroad, and not match the
        // pattern.
        <LoginField<Proof> name="mobile" texts={texts.mobile} fieldProps={{disabled: true}} />
      )}
      <CaptchaField ref={picture} texts={texts.captcha} getToken={(next) => void (token.current = next)} />
      <LoginField<Proof>
        name="smsCode"
        texts={texts.smsCode}
        pattern={MOBILE_SMS_REG}
        isLast
        fieldProps={{
          maxLength: 6,
          keyboardType: 'number-pad',
          autoComplete: 'one-time-code',
          onSubmitEditing: onEnter,
          extra: <Sms mobile={`${prefix} ${mobile}`} onSendSms={onSendSms} />,
        }}
      />
    </FormBuilder>
  )
}
