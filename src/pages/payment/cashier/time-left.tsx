import {useCountDown} from '@/hooks/use-count-down'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  seconds: number | null | undefined
  onEnd?: () => void
}

export function TimeLeft({seconds, onEnd}: Props) {
  const {leftTimeFormat} = useCountDown(seconds, {unit: 's', ...(onEnd && {onEnd})})
  return !!seconds && <Text style={styles.timeLeft}>{t('trade.pay.payTip', leftTimeFormat)}</Text>
}
