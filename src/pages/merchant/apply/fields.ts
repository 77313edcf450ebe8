/*
 * Builds the declarations from which the application form is drawn: label, rules, tidying and
 * input element for each row. The shared cards decide the order and grouping of the rows, and the
 * conditions decide which rows appear and which must be filled in. The page about a sent
 * application is built from the same cards, so a change there affects both pages.
 */
import {RegionField} from '@/components/address/region-field'
import {choiceField, dateField} from '@/components/common/form-section/choice'
import {pictureField} from '@/components/common/form-section/picture'
import {atMost, longText, matches, required, withoutBlanks} from '@/components/common/form-section/rules'
import {TAXPAYER} from '@/constants/merchant-apply'
import type {FieldDeclaration, Rule} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {toName} from '@/utils/name'
import type {Conditions} from '../shared/conditions'
import {cards} from '../shared/rows'
import type {RowName} from '../shared/rows'
import type {Values} from './application'
import {CategoryField} from './category-field'
import {LicenceField} from './licence-field'

/**
 * One to ten digits, then optionally a point with one to four decimals. So 100.5 passes, while
 * 12345678901 fails with its eleven digits, and so do "5." and ".5". The amount counts units of
 * 万元, which makes ten digits reach just below 100万亿.
 */
const FUNDING_REG = /^\d{1,10}(\.\d{1,4})?$/

/**
 * Each row is a pair of name and label id, so the flattened rows can fill the map directly.
 */
const labels = new Map(cards.flatMap(({rows}) => rows))

/** The form's cards, with the fields that the operator has asked for. */
export function getCards({isAsked, isRequired}: Conditions, unstored: {current: boolean}) {
  // Holds what the fields have in common. The message for a missing value is used only if the
  // conditions require the row; the other rules apply either way, so an optional field is still
  // checked for its length or format. The type parameter keeps the literal name, which ties each
  // declaration to its own value in the form. The assertion on the label relies on every RowName
  // occurring in the cards.
  const row = <Name extends RowName>(name: Name, missing: MessageId, ...rules: Rule[]) => ({
    name,
    label: t(labels.get(name)!),
    rules: isRequired(name) ? [required(missing), ...rules] : rules,
  })
  // The mapped type makes the compiler demand a declaration for each RowName, so a new row can't
  // be added to the cards' names and forgotten here. Where a number is limited to 18 characters,
  // withoutBlanks is its tidy step, because people type such numbers in groups: "91310000
  // MA1K00000X" has 19 characters with the blank and 18 without it. The object unstored is handed
  // on as it is, so the picture field and the caller share its current flag.
  const fields: {[Name in RowName]: FieldDeclaration<Pick<Values, Name>>} = {
    name: row(
      'name',
      'merchant.apply.info.pleaseInputCompanyName',
      atMost(50, 'merchant.apply.info.companyNameMaxCharacters'),
    ),
    lego: {
      ...row(
        'lego',
        'merchant.apply.info.pleaseInputCompanyCorporation',
        atMost(50, 'merchant.apply.info.companyCorporationMaxLength'),
      ),
      tidy: toName,
    },
    legoMobile: {
      ...row(
        'legoMobile',
        'merchant.apply.info.pleaseInputCompanyPhone',
        atMost(20, 'merchant.apply.info.pleaseInputRightCompanyPhone'),
      ),
      fieldProps: {keyboardType: 'phone-pad'},
    },
    socialCreditCode: {
      ...row(
        'socialCreditCode',
        'merchant.apply.info.pleaseInputSocialCreditCode',
        atMost(18, 'merchant.apply.info.socialCreditCodeMaxLength'),
      ),
      tidy: withoutBlanks,
    },
    taxpayersType: choiceField({
      ...row('taxpayersType', 'merchant.apply.info.pleaseSelectTaxpayersType'),
      options: Object.entries(TAXPAYER).map(([value, label]) => ({value, label: t(label)})),
    }),
    categoryList: {
      ...row('categoryList', 'merchant.apply.placeSelectCategoryList'),
      element: CategoryField,
      ownsRow: true,
    },
    address: {...row('address', 'merchant.apply.info.pleaseSelectDistrict'), element: RegionField, ownsRow: true},
    detailAddress: {
      ...row(
        'detailAddress',
        'merchant.apply.info.pleaseInputCompanyAddress',
        atMost(100, 'merchant.apply.info.companyAddressMAxLength'),
      ),
      fieldProps: longText,
    },
    companyFunding: {
      ...row(
        'companyFunding',
        'merchant.apply.info.pleaseInputCompanyFunding',
        matches(FUNDING_REG, 'merchant.apply.info.companyFundingMaxMoney'),
      ),
      fieldProps: {keyboardType: 'decimal-pad', placeholder: '0', extra: t('merchant.apply.info.companyFundingMoney')},
    },
    foundDate: dateField(row('foundDate', 'merchant.apply.info.pleaseSelectFoundDate')),
    openDate: dateField(row('openDate', 'merchant.apply.info.pleaseSelectOpenDate')),
    closeDate: dateField(row('closeDate', 'merchant.apply.info.pleaseSelectCloseDate')),
    companyAttachment: pictureField(unstored, {
      ...row('companyAttachment', 'merchant.apply.info.pleaseUploadCompanyAttachment'),
      labelAlign: 'top',
      element: LicenceField,
    }),
    taxpayersNum: {
      ...row(
        'taxpayersNum',
        'merchant.apply.info.pleaseSelectTaxpayersNum',
        atMost(18, 'merchant.apply.info.taxpayersNumMaxLength'),
      ),
      tidy: withoutBlanks,
    },
    branchBankName: row(
      'branchBankName',
      'merchant.apply.info.pleaseInputBranchBankName',
      atMost(30, 'merchant.apply.info.branchBankNameMaxLength'),
    ),
    accountName: row(
      'accountName',
      'merchant.apply.info.pleaseInputAccountName',
      atMost(50, 'merchant.apply.info.accountNameMaxLength'),
    ),
    bankAccount: row(
      'bankAccount',
      'merchant.apply.info.pleaseInputBankAccount',
      atMost(50, 'merchant.apply.info.pleaseInputRightBankAccount'),
    ),
    companyWebsite: {
      ...row(
        'companyWebsite',
        'merchant.apply.info.pleaseInputCompanyWebsite',
        atMost(200, 'merchant.apply.info.companyWebsiteMaxLength'),
      ),
      fieldProps: {keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false},
    },
    bizScope: {
      ...row(
        'bizScope',
        'merchant.apply.info.pleaseInputBizScope',
        atMost(200, 'merchant.apply.info.bizScopeMaxLength'),
      ),
      fieldProps: longText,
    },
    companyDsp: {
      ...row(
        'companyDsp',
        'merchant.apply.info.pleaseInputCompanyDscp',
        atMost(200, 'merchant.apply.info.companyDscpMaxLength'),
      ),
      fieldProps: longText,
    },
  }
  // All fields are declared first and then picked by name, so the order within the object above
  // has no effect on the form. A card of which no row is asked stays in the result with an empty
  // list of fields.
  return cards.map(({title, rows}) => ({
    title: t(title),
    fields: rows.filter(([name]) => isAsked(name)).map(([name]) => fields[name]),
  }))
}
