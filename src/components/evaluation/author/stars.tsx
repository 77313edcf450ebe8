/*
 * Draws a rating as a row of stars that screen readers meet as one image with a label.
 */
import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import {styles} from './style'

export function Stars({count}: {count: number}) {
  // `NaN`, 0 and fractions such as 4.5 give no stars. There is no upper limit here.
  if (!Number.isInteger(count) || count < 1) return null
  return (
    <View accessible role="img" aria-label={t('common.comment.stars', {count})} style={styles.stars}>
      {range(count).map((place) => (
        <Icon key={place} type="score-fill" size={16} color={themes.$yellow} />
      ))}
    </View>
  )
}
