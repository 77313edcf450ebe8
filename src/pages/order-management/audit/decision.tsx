/*
 * Offers approval and refusal as a choice of two; the parent holds the result, and undefined
 * leaves both unselected.
 */
import type {Ref} from 'react'
import {View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {OneOf} from '@/components/common/form-section/one-of'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'

interface Props {
  ref: Ref<ViewInstance>
  isApproved: boolean | undefined
  onDecide: (isApproved: boolean) => void
}

/**
 * The parent scrolls to this view through `ref`. Without `collapsable={false}`, Android may
 * flatten the plain wrapper away and leave nothing to measure.
 */
export const Decision = ({ref, isApproved, onDecide}: Props) => (
  <View ref={ref} collapsable={false}>
    <Section title={t('orderManagement.audit.result')}>
      <OneOf
        isList
        aria-label={t('orderManagement.audit.result')}
        options={[
          {label: t('orderManagement.audit.pass'), value: true},
          {label: t('orderManagement.audit.refuse'), value: false},
        ]}
        value={isApproved}
        onChange={onDecide}
      />
    </Section>
  </View>
)
