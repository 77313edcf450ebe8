/*
 * Holds the values of the phone proof's form and two sets of texts for its fields. `PhoneProof`
 * falls back to `loginTexts`, `ProofForm` to `accountTexts`. Both sets give every field a
 * `required` text, so none may stay empty.
 */
import type {FieldTexts} from '@/components/account/login-field'

/**
 * The keys are also the names of the form's fields, which `LoginField<Proof>` checks, and the
 * names that `check` accepts.
 */
export interface Proof {
  mobile: string
  captcha: string
  smsCode: string
}

/**
 * A field added to `Proof` doesn't compile until both sets have texts for it.
 */
export type ProofTexts = Record<keyof Proof, FieldTexts>

/**
 * `satisfies` checks the set but keeps its exact type, so code that reads a text still sees which
 * ids are there.
 */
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

/** The texts of all pages but the login. */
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
