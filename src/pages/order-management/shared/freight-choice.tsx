/*
 * Asks whether a refund includes the freight, and gives the answer to `onChoose` as true or false;
 * `chosen` is undefined while nothing is chosen.
 */
import {Choices} from '@/components/common/choices'
import {t} from '@/services/intl'

interface Props {
  chosen: boolean | undefined
  onChoose: (isRefunded: boolean) => void
}

export const FreightChoice = (props: Props) => (
  <Choices
    {...props}
    question={t('orderManagement.refund.freight')}
    choices={[
      {value: true, label: t('orderManagement.refund.withFreight')},
      {value: false, label: t('orderManagement.refund.withoutFreight')},
    ]}
  />
)
