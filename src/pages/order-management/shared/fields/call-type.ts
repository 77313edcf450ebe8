import {CALL_EXPRESS_TYPE} from '@/pages/order-management/shared/vocabulary'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {RadioList} from './radio-list'

export type CallType = (typeof CALL_EXPRESS_TYPE)[keyof typeof CALL_EXPRESS_TYPE]

interface Options {
  byRule: MessageId
  byHand: MessageId
  onChange: (type: CallType) => void
}

/** Whether the store's rules choose who brings an order, or the staff. It starts with the rules. */
export const callTypeField = ({byRule, byHand, onChange}: Options): FieldDeclaration => ({
  name: 'callType',
  initialValue: CALL_EXPRESS_TYPE.default,
  element: RadioList,
  listItemStyle: {paddingVertical: 8},
  fieldProps: {
    'aria-label': t('orderManagement.delivery.way'),
    options: [
      {label: t(byRule), value: CALL_EXPRESS_TYPE.default},
      {label: t(byHand), value: CALL_EXPRESS_TYPE.select},
    ],
    onChange,
  },
})
