import {PickerRow} from '@/components/common/picker-row'
import {AFTERSALES_APPLY_REASON_TYPE} from '@/constants/after-sales'
import {t} from '@/services/intl'

interface Props {
  reasons: string[]
  chosen: string | undefined
  onChoose: (reason: string) => void
}

/** The reason for the claim. Reasons without a text in the app are not offered. */
export function ReasonRow({reasons, chosen, onChoose}: Props) {
  const options = reasons.flatMap((value) => {
    const label = AFTERSALES_APPLY_REASON_TYPE[value]
    return label ? {value, label: t(label)} : []
  })
  return (
    <PickerRow
      label={t('trade.asApply.afterSaleReasons')}
      placeholder={t('trade.asApply.pleaseSelect')}
      {...{options, chosen, onChoose}}
    />
  )
}
