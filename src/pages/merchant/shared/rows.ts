/*
 * Sets out a merchant's company details as titled cards, where each row pairs the name of a value
 * with the message id of its label. The order of the arrays is the order of the cards and their
 * rows. `basics` is both the first card and the source of `basicRows`, so a row added to it
 * reaches both exports.
 */
import type {MERCHANT_APPLY_CONDITION_FIELD} from '@/constants/merchant-apply'
import type {MessageId} from '@/locales/zh-cn'

/**
 * The union of the object's values, not of its keys: `keyof` picks the keys, and the indexed
 * access turns them into values.
 */
export type Condition = (typeof MERCHANT_APPLY_CONDITION_FIELD)[keyof typeof MERCHANT_APPLY_CONDITION_FIELD]

/** The form has no rows for some of the conditions. */
export type RowName =
  | Exclude<Condition, 'companyPhone' | 'organizationType' | 'specialCategory' | 'district'>
  | 'categoryList'

interface Card {
  title: MessageId
  /**
   * The name comes first and the label second. `basicRows` relies on this order when it takes the
   * first item of each pair.
   */
  rows: [RowName, MessageId][]
}

const basics: Card = {
  title: 'merchant.apply.info.basicInfo',
  rows: [
    ['name', 'merchant.apply.info.companyName'],
    ['lego', 'merchant.apply.info.companyCorporation'],
    ['legoMobile', 'merchant.apply.info.companyPhone'],
    ['socialCreditCode', 'merchant.apply.info.socialCreditCode'],
    ['taxpayersType', 'merchant.apply.info.taxpayersType'],
    ['categoryList', 'merchant.apply.info.categoryList'],
  ],
}

/**
 * The label can differ from the row name: 'address' is labelled as the district, and
 * 'detailAddress' as the company address.
 */
export const cards: Card[] = [
  basics,
  {
    title: 'merchant.apply.info.managementInfo',
    rows: [
      ['address', 'merchant.apply.info.district'],
      ['detailAddress', 'merchant.apply.info.companyAddress'],
      ['companyFunding', 'merchant.apply.info.companyFunding'],
      ['foundDate', 'merchant.apply.info.foundDate'],
      ['openDate', 'merchant.apply.info.openDate'],
      ['closeDate', 'merchant.apply.info.closeDate'],
      ['companyAttachment', 'merchant.apply.info.companyAttachment'],
    ],
  },
  {
    title: 'merchant.apply.info.invoiceInfo',
    rows: [
      ['taxpayersNum', 'merchant.apply.info.taxpayersNum'],
      ['branchBankName', 'merchant.apply.info.branchBankName'],
      ['accountName', 'merchant.apply.info.accountName'],
      ['bankAccount', 'merchant.apply.info.bankAccount'],
    ],
  },
  {
    title: 'merchant.apply.info.otherInfo',
    rows: [
      ['companyWebsite', 'merchant.apply.info.companyWebsite'],
      ['bizScope', 'merchant.apply.info.bizScope'],
      ['companyDsp', 'merchant.apply.info.companyDscp'],
    ],
  },
]

/** The form always has these rows. */
export const basicRows = basics.rows.map(([name]) => name)
