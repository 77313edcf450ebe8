/*
 * Lets the buyer choose one to five stars, drawn as a group of radio buttons. The parent holds the
 * value.
 */
import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** From 1 to 5. */
  value: number
  onChange: (stars: number) => void
}

/**
 * `range` leaves out its end, so it gives 1 to 5. With a value of 3, three stars are filled, but
 * just the third is checked, as a radio group has one choice.
 */
export const RateInput = ({value, onChange}: Props) => (
  <View role="radiogroup" aria-label={t('member.comment.productDescription')} style={styles.stars}>
    {range(1, 6).map((count) => (
      <Touchable
        key={count}
        role="radio"
        aria-checked={count === value}
        aria-label={t('common.comment.stars', {count})}
        style={styles.star}
        onPress={() => onChange(count)}
      >
        <Icon type={count <= value ? 'score-fill' : 'star'} size={20} color={themes.$yellow} />
      </Touchable>
    ))}
  </View>
)
