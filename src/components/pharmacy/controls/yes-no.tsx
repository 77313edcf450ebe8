/*
 * A form's control for a question with the answers yes and no, which are stored as the numbers 1
 * and 0.
 */
import {OneOf} from '@/components/common/form-section/one-of'
import {t} from '@/services/intl'

interface Props {
  /** 1 is yes, and 0 is no. */
  value?: number | null
  /**
   * Callers must not test the answer for truthiness, because "no" is 0.
   */
  onChange?: (answer: number) => void
  'aria-label'?: string
}

export const YesNo = ({value, onChange, 'aria-label': label}: Props) => (
  <OneOf
    options={[
      {value: 1, label: t('common.action.yes')},
      {value: 0, label: t('common.action.no')},
    ]}
    value={value}
    onChange={onChange}
    aria-label={label}
  />
)
