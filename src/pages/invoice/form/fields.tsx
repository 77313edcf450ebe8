import {INVOICE_TYPE} from '@/constants/invoice'
import {TAX_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {Radio} from '@/kit/radio'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

/** There is only this one. */
const Kind = () => <Text style={styles.kind}>{t('user.invoice.vatElectronicInvoice')}</Text>

const MAX = 100

const detail = (name: string, label: MessageId, placeholder: MessageId, tooLong: MessageId): FieldDeclaration => ({
  name,
  label: t(label),
  fieldProps: {placeholder: t(placeholder)},
  rules: [{max: MAX, message: t(tooLong)}],
})

const ofPerson = (): FieldDeclaration[] => [
  {
    name: 'title',
    label: t('user.invoice.invoiceHeader'),
    fieldProps: {placeholder: t('user.invoice.pleaseInputIndividual')},
    rules: [
      {required: true, message: t('user.invoice.pleaseInputIndividual')},
      {max: MAX, message: t('user.invoice.fillIndividualTitleTip')},
    ],
  },
]

const ofCompany = (): FieldDeclaration[] => [
  {
    name: 'company',
    label: t('user.invoice.companyName'),
    fieldProps: {placeholder: t('user.invoice.fillCompanyName')},
    rules: [
      {required: true, message: t('user.invoice.fillCompanyName')},
      {max: 80, message: t('user.invoice.companyNameTip')},
    ],
  },
  {
    name: 'taxpayerCode',
    label: t('user.invoice.companyIdentificationCode'),
    fieldProps: {placeholder: t('user.invoice.FillCompanyIdentificationCode'), autoCapitalize: 'characters'},
    rules: [
      {required: true, message: t('user.invoice.FillTaxpayerIdentificationCode')},
      {pattern: TAX_NUMBER_REG, message: t('user.invoice.FillTaxpayerIdentificationCodeCharacters')},
    ],
  },
  detail(
    'regAddress',
    'user.invoice.registeredAddress',
    'user.invoice.inputRegisteredAddress',
    'user.invoice.fillRegisteredAddressCharacters',
  ),
  detail(
    'regPhone',
    'user.invoice.registeredPhone',
    'user.invoice.inputRegisteredPhone',
    'user.login.pleaseInputTheRightNewPhoneNumber',
  ),
  detail(
    'regBankName',
    'user.invoice.bankOfDeposit',
    'user.invoice.inputBankOfDeposit',
    'user.invoice.fillBankOfDepositTips',
  ),
  detail(
    'regBankAccount',
    'user.invoice.bankAccountNumber',
    'user.invoice.inputBankAccountNumber',
    'user.invoice.BankAccountNumberTips',
  ),
]

/** The fields for an `INVOICE_TYPE`. */
export const getFields = (titleType: string, onTitleType: (type: string) => void): FieldDeclaration[] => [
  {
    name: 'invoiceType',
    label: t('user.invoice.invoiceType'),
    element: Kind,
    required: true,
  },
  {
    name: 'titleType',
    label: t('user.invoice.invoiceTitleType'),
    element: Radio.Group,
    required: true,
    fieldProps: {
      position: 'left',
      onChange: onTitleType,
      options: [
        {label: t('user.invoice.individual'), value: INVOICE_TYPE.person, style: styles.choice},
        {label: t('user.invoice.company'), value: INVOICE_TYPE.company, style: styles.choice},
      ],
    },
  },
  ...(titleType === INVOICE_TYPE.company ? ofCompany() : ofPerson()),
]
