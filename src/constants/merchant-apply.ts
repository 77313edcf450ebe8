/*
 * Holds the codes of a merchant's application: its status, its conditions and its fields, with the
 * texts for the kinds of taxpayer.
 */
import type {MessageId} from '@/locales/zh-cn'

// For the form with which a merchant asks to open a shop. The backend decides which fields the form has.

export const SETTLE_APPLY_STATUS = {audit: 'WAITING', auditFail: 'AUDIT_FAILED', hasAudited: 'AUDIT_PASS'} as const

/**
 * `satisfies` checks the ids but keeps the two keys in the type, so a plain string has to be
 * narrowed before it can serve as an index.
 */
export const TAXPAYER = {
  GENERAL_TAXPAYER: 'merchant.taxpayer.general',
  SMALL_SCALE: 'merchant.taxpayer.small',
} satisfies Record<string, MessageId>

export const MERCHANT_APPLY_CONDITION_NAME = {agreement: 'AGREE_AGREEMENT', formField: 'FILL_IN_INFORMATION'} as const

export const MERCHANT_APPLY_CONDITION_VALUE = {equal: 'EQUAL', required: 'REQUIRED', optional: 'OPTIONAL'} as const

/**
 * A value can't be derived from its key: TAX_PAYER_TYPE stands for "taxpayersType" and
 * TAX_PAYER_NUM for "taxpayersNum", both with an extra "s".
 */
export const MERCHANT_APPLY_CONDITION_FIELD = {
  NAME: 'name',
  LEGO: 'lego',
  LEGO_MOBILE: 'legoMobile',
  ADDRESS: 'address',
  DETAIL_ADDRESS: 'detailAddress',
  COMPANY_PHONE: 'companyPhone',
  COMPANY_ATTACHMENT: 'companyAttachment',
  COMPANY_FUNDING: 'companyFunding',
  COMPANY_DSP: 'companyDsp',
  COMPANY_WEBSITE: 'companyWebsite',
  BRANCH_BANK_NAME: 'branchBankName',
  BANK_ACCOUNT: 'bankAccount',
  ACCOUNT_NAME: 'accountName',
  ORGANIZATION_TYPE: 'organizationType',
  SOCIAL_CREDIT_CODE: 'socialCreditCode',
  SPECIAL_CATEGORY: 'specialCategory',
  TAX_PAYER_TYPE: 'taxpayersType',
  TAX_PAYER_NUM: 'taxpayersNum',
  BIZ_SCOPE: 'bizScope',
  FOUND_DATE: 'foundDate',
  OPEN_DATE: 'openDate',
  CLOSE_DATE: 'closeDate',
  DISTRICT: 'district',
} as const
