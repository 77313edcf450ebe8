/*
 * Builds the form field that decides whether the store's rules or the staff choose the deliverer.
 * It starts with the rules, so a form can be submitted without touching it, and reports a change
 * through the callback.
 */
import {OneOf} from '@/components/common/form-section/one-of'
import type {ElementField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** Either the store's rules choose who delivers an order, or the staff do. */
export type CallType = 'BY_RULE' | 'CUSTOM'

interface Options {
  /**
   * Each form brings its own wording for the two ways.
   */
  byRule: MessageId
  byHand: MessageId
  onChange: (type: CallType) => void
}

export const callTypeField = ({byRule, byHand, onChange}: Options): ElementField<'callType', CallType> => ({
  name: 'callType',
  initialValue: 'BY_RULE',
  element: OneOf,
  listItemStyle: {paddingVertical: 8},
  fieldProps: {
    isList: true,
    'aria-label': t('orderManagement.delivery.way'),
    options: [
      {label: t(byRule), value: 'BY_RULE'},
      {label: t(byHand), value: 'CUSTOM'},
    ],
    onChange,
  },
})
