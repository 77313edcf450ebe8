/*
 * Describes the fields of an invoice title as data from which the form is built. `getFields`
 * starts with the two fields that both types share and adds those of a person or a company. Its
 * result fits one type only, so the caller must keep the type reported by `onTitleType` and call
 * it again. The lists are functions, so their texts are translated at each call and not once on
 * loading.
 */
import type {InvoiceTitle} from '@/api/basic/invoice'
import {OneOf} from '@/components/common/form-section/one-of'
import {atMost, matches, placeholder, required, withoutBlanks} from '@/components/common/form-section/rules'
import {TITLE_TYPE} from '@/constants/invoice'
import {TAX_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration, TextField} from '@/kit/form-builder'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * The form doesn't edit `id` and `isDefault`. They are added when the title is saved.
 */
export type Values = Omit<InvoiceTitle, 'id' | 'isDefault'>

/**
 * This is plain text without an input, so the value of `invoiceType` has to come from the form's
 * initial values.
 */
const Kind = () => <Text style={styles.kind}>{t('user.invoice.vatElectronicInvoice')}</Text>

/**
 * Shared by a person's name and the optional company details. A company's name has its own limit
 * of 80.
 */
const MAX = 100

/**
 * Makes an optional text field: its one rule limits the length, so it may stay empty. The type
 * parameter keeps the literal name, which lets the result fit among the fields of `Values`.
 * Inside, `placeholder` is the message's id and hides the imported function of that name.
 */
const detail = <Name extends string>(
  name: Name,
  label: MessageId,
  placeholder: MessageId,
  tooLong: MessageId,
): TextField<Name> => ({
  name,
  label: t(label),
  fieldProps: {placeholder: t(placeholder)},
  rules: [atMost(MAX, tooLong)],
})

const ofPerson = (): FieldDeclaration<Values>[] => [
  {
    name: 'title',
    label: t('user.invoice.invoiceHeader'),
    fieldProps: placeholder('user.invoice.pleaseInputIndividual'),
    rules: [required('user.invoice.pleaseInputIndividual'), atMost(MAX, 'user.invoice.fillIndividualTitleTip')],
  },
]

/**
 * Only the name and the tax number are required. `autoCapitalize` merely guides the keyboard, so
 * the pattern still has to check what was typed or pasted.
 */
const ofCompany = (): FieldDeclaration<Values>[] => [
  {
    name: 'company',
    label: t('user.invoice.companyName'),
    fieldProps: placeholder('user.invoice.fillCompanyName'),
    rules: [required('user.invoice.fillCompanyName'), atMost(80, 'user.invoice.companyNameTip')],
  },
  {
    name: 'taxpayerCode',
    label: t('user.invoice.companyIdentificationCode'),
    tidy: withoutBlanks,
    fieldProps: {...placeholder('user.invoice.FillCompanyIdentificationCode'), autoCapitalize: 'characters'},
    rules: [
      required('user.invoice.FillTaxpayerIdentificationCode'),
      matches(TAX_NUMBER_REG, 'user.invoice.FillTaxpayerIdentificationCodeCharacters'),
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

/**
 * Any type other than company gets the fields of a person.
 */
export const getFields = (titleType: string, onTitleType: (type: string) => void): FieldDeclaration<Values>[] => [
  {
    name: 'invoiceType',
    label: t('user.invoice.invoiceType'),
    element: Kind,
    required: true,
  },
  {
    name: 'titleType',
    label: t('user.invoice.invoiceTitleType'),
    labelAlign: 'top', // On narrow phones, the options don't fit beside the label.
    element: OneOf,
    required: true,
    fieldProps: {
      onChange: onTitleType,
      options: [
        {label: t('user.invoice.individual'), value: TITLE_TYPE.person},
        {label: t('user.invoice.company'), value: TITLE_TYPE.company},
      ],
    },
  },
  ...(titleType === TITLE_TYPE.company ? ofCompany() : ofPerson()),
]
