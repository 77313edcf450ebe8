import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {subtract} from '@/utils/arithmetic'
import {formatPrice} from '@/utils/price'
import {shareOf} from './quota'
import {styles} from './style'

/** `left` and `total` are in yuan. */
export const QuotaCard = ({left, total}: {left: number; total: number}) => (
  <GradientWrapper isDiagonal start="#12887E" end="#0A5D57" style={styles.card}>
    <Text role="heading" style={styles.title}>
      {t('employee.benefits.quota')}
    </Text>
    <View style={styles.line} />
    <View style={styles.columns}>
      <View style={styles.left}>
        <Text style={styles.text}>{t('employee.benefits.left')}</Text>
        <Text style={styles.amount}>{formatPrice({price: left})}</Text>
      </View>
      <View style={styles.ring}>
        <Text style={styles.text}>{t('employee.benefits.available')}</Text>
        <Text style={styles.share}>{shareOf(left, total)}</Text>
      </View>
    </View>
    <View style={styles.columns}>
      <Text style={styles.text}>
        {t('employee.benefits.used', {amount: formatPrice({price: subtract(total, left)})})}
      </Text>
      <Text style={styles.text}>{t('employee.benefits.total', {amount: formatPrice({price: total})})}</Text>
    </View>
  </GradientWrapper>
)
