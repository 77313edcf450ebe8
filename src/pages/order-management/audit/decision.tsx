import {Section} from '@/components/common/section'
import {RadioList} from '@/pages/order-management/shared/fields/radio-list'
import {t} from '@/services/intl'

interface Props {
  /** Nothing: it is still to be decided. */
  isApproved: boolean | undefined
  onDecide: (isApproved: boolean) => void
}

export const Decision = ({isApproved, onDecide}: Props) => (
  <Section title={t('orderManagement.audit.result')}>
    <RadioList
      aria-label={t('orderManagement.audit.result')}
      options={[
        {label: t('orderManagement.audit.pass'), value: true},
        {label: t('orderManagement.audit.refuse'), value: false},
      ]}
      value={isApproved}
      onChange={onDecide}
    />
  </Section>
)
