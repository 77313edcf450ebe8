import {InfoRow} from '@/components/common/info-row'
import {AFTERSALES_APPLY_REASON_TYPE} from '@/constants/after-sales'
import {useSheet} from '@/hooks/use-sheet'
import {later} from '@/platform/later'
import {t} from '@/services/intl'

const ReasonSheet = later(() => import('./reason-sheet'))

interface Props {
  reasons: string[]
  chosen: string | undefined
  onChoose: (reason: string) => void
}

const labelOf = (reason: string) => {
  const label = AFTERSALES_APPLY_REASON_TYPE[reason]
  return label && t(label)
}

/** Why the buyer isn't content. Reasons that the app doesn't know are not offered. */
export function ReasonRow({reasons, chosen, onChoose}: Props) {
  const {key, open, ...sheet} = useSheet()
  const options = reasons.flatMap((value) => {
    const label = labelOf(value)
    return label ? {value, label} : []
  })
  return (
    <>
      <InfoRow
        label={t('trade.asApply.afterSaleReasons')}
        value={chosen && labelOf(chosen)}
        placeholder={t('trade.asApply.pleaseSelect')}
        onPress={open}
      />
      {key > 0 && <ReasonSheet key={key} {...sheet} options={options} chosen={chosen} onChoose={onChoose} />}
    </>
  )
}
