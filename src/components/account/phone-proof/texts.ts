import type {FieldTexts} from '@/components/account/login-field'

export interface Proof {
  mobile: string
  /** The letters of the picture. */
  captcha: string
  /** Of the text message. */
  smsCode: string
}

export type ProofTexts = Record<keyof Proof, FieldTexts>

/** The login page has its own name for the picture's letters. */
export const loginTexts = {
  mobile: {
    placeholder: 'user.common.phoneNumber',
    required: 'user.common.pleaseEnterPhoneNumber',
    wrong: 'user.common.pleaseEnterTheRightPhoneNumber',
  },
  captcha: {
    placeholder: 'user.common.imageVerificationCode',
    required: 'user.common.pleaseEnterImageVerificationCode',
    wrong: 'user.common.pleaseEnterTheRightImageVerificationCode',
  },
  smsCode: {
    placeholder: 'user.common.smsVerificationCode',
    required: 'user.common.pleaseEnterSMSVerificationCode',
    wrong: 'user.common.pleaseEnterTheRightSMSVerificationCode',
  },
} satisfies ProofTexts

/** Of all other pages. Some name the number otherwise. */
export const accountTexts = {
  mobile: {
    placeholder: 'user.common.phoneNumber',
    required: 'user.common.pleaseEnterPhoneNumber',
    wrong: 'user.forgetPassword.pleaseEnterTheRightNewPhoneNumber',
  },
  captcha: {
    placeholder: 'user.forgetPassword.ImageVerificationCode',
    required: 'user.forgetPassword.pleaseEnterImageVerificationCode',
    wrong: 'user.forgetPassword.pleaseEnterTheRightImageVerificationCode',
  },
  smsCode: {
    placeholder: 'user.common.smsVerificationCode',
    required: 'user.common.pleaseEnterSMSVerificationCode',
    wrong: 'user.common.pleaseEnterTheRightSMSVerificationCode',
  },
} satisfies ProofTexts
