import {useCountDown} from '@/hooks/use-count-down'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/** Until the backend cancels the unpaid order. */
export function TimeLeft({seconds}: {seconds: number | null | undefined}) {
  const {leftTimeFormat} = useCountDown(seconds, {unit: 's'})
  return !!seconds && <Text style={styles.timeLeft}>{t('trade.pay.payTip', leftTimeFormat)}</Text>
}
