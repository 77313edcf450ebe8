import {RegionField} from '@/components/address/region-field'
import {choiceField, dateField} from '@/components/common/form-section/choice'
import {atMost, matches, required} from '@/components/common/form-section/rules'
import {TAXPAYER} from '@/constants/merchant-apply'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import type {Conditions} from '../shared/conditions'
import {cards} from '../shared/rows'
import type {RowName} from '../shared/rows'
import {CategoryField} from './category-field'
import {LicenceField} from './licence-field'

type Rules = NonNullable<FieldDeclaration['rules']>
type Row = {name: RowName; label: string; rules: Rules}
type OnPending = (isPending: boolean) => void

interface Control {
  /** What is said while the row is empty and must not be. */
  missing: MessageId
  /** The most characters, and what is said of more. */
  most?: [number, MessageId]
  pattern?: [RegExp, MessageId]
  /** Without it, the row is one to type into. */
  make?: (row: Row, onPending: OnPending) => FieldDeclaration
}

/** In units of 10,000 yuan. */
const FUNDING_REG = /^\d{1,10}(\.\d{1,4})?$/

const longText = (row: Row): FieldDeclaration => ({...row, fieldProps: {inline: false, autoHeight: true}})

const controls: Record<RowName, Control> = {
  name: {
    missing: 'merchant.apply.info.pleaseInputCompanyName',
    most: [50, 'merchant.apply.info.companyNameMaxCharacters'],
  },
  lego: {
    missing: 'merchant.apply.info.pleaseInputCompanyCorporation',
    most: [50, 'merchant.apply.info.companyCorporationMaxLength'],
  },
  legoMobile: {
    missing: 'merchant.apply.info.pleaseInputCompanyPhone',
    most: [20, 'merchant.apply.info.pleaseInputRightCompanyPhone'],
    make: (row) => ({...row, fieldProps: {keyboardType: 'phone-pad'}}),
  },
  socialCreditCode: {
    missing: 'merchant.apply.info.pleaseInputSocialCreditCode',
    most: [18, 'merchant.apply.info.socialCreditCodeMaxLength'],
  },
  taxpayersType: {
    missing: 'merchant.apply.info.pleaseSelectTaxpayersType',
    make: (row) =>
      choiceField({...row, options: Object.entries(TAXPAYER).map(([value, label]) => ({value, label: t(label)}))}),
  },
  categoryList: {
    missing: 'merchant.apply.placeSelectCategoryList',
    make: (row) => ({...row, element: CategoryField, ownsRow: true}),
  },
  address: {
    missing: 'merchant.apply.info.pleaseSelectDistrict',
    make: (row) => ({...row, element: RegionField, ownsRow: true}),
  },
  detailAddress: {
    missing: 'merchant.apply.info.pleaseInputCompanyAddress',
    most: [100, 'merchant.apply.info.companyAddressMAxLength'],
    make: longText,
  },
  companyFunding: {
    missing: 'merchant.apply.info.pleaseInputCompanyFunding',
    pattern: [FUNDING_REG, 'merchant.apply.info.companyFundingMaxMoney'],
    make: (row) => ({
      ...row,
      fieldProps: {keyboardType: 'decimal-pad', placeholder: '0', extra: t('merchant.apply.info.companyFundingMoney')},
    }),
  },
  foundDate: {missing: 'merchant.apply.info.pleaseSelectFoundDate', make: dateField},
  openDate: {missing: 'merchant.apply.info.pleaseSelectOpenDate', make: dateField},
  closeDate: {missing: 'merchant.apply.info.pleaseSelectCloseDate', make: dateField},
  companyAttachment: {
    missing: 'merchant.apply.info.pleaseUploadCompanyAttachment',
    make: (row, onPending) => ({...row, labelAlign: 'top', element: LicenceField, fieldProps: {onPending}}),
  },
  taxpayersNum: {
    missing: 'merchant.apply.info.pleaseSelectTaxpayersNum',
    most: [18, 'merchant.apply.info.taxpayersNumMaxLength'],
  },
  branchBankName: {
    missing: 'merchant.apply.info.pleaseInputBranchBankName',
    most: [30, 'merchant.apply.info.branchBankNameMaxLength'],
  },
  accountName: {
    missing: 'merchant.apply.info.pleaseInputAccountName',
    most: [50, 'merchant.apply.info.accountNameMaxLength'],
  },
  bankAccount: {
    missing: 'merchant.apply.info.pleaseInputBankAccount',
    most: [50, 'merchant.apply.info.pleaseInputRightBankAccount'],
  },
  companyWebsite: {
    missing: 'merchant.apply.info.pleaseInputCompanyWebsite',
    most: [200, 'merchant.apply.info.companyWebsiteMaxLength'],
    make: (row) => ({...row, fieldProps: {keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false}}),
  },
  bizScope: {
    missing: 'merchant.apply.info.pleaseInputBizScope',
    most: [200, 'merchant.apply.info.bizScopeMaxLength'],
    make: longText,
  },
  companyDsp: {
    missing: 'merchant.apply.info.pleaseInputCompanyDscp',
    most: [200, 'merchant.apply.info.companyDscpMaxLength'],
    make: longText,
  },
}

/** What the operator asks for, card by card. `onPending` learns whether a picture is still on its way. */
export function getCards({isAsked, isRequired}: Conditions, onPending: OnPending) {
  const toField = (name: RowName, label: MessageId): FieldDeclaration => {
    const {missing, most, pattern, make} = controls[name]
    const rules: Rules = [
      ...(isRequired(name) ? [required(missing)] : []),
      ...(most ? [atMost(...most)] : []),
      ...(pattern ? [matches(...pattern)] : []),
    ]
    const row = {name, label: t(label), rules}
    return make?.(row, onPending) ?? row
  }
  return cards.map(({title, rows}) => ({
    title: t(title),
    fields: rows.filter(([name]) => isAsked(name)).map(([name, label]) => toField(name, label)),
  }))
}
