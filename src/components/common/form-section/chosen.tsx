import {View} from 'react-native'
import {Arrow} from '@/components/common/section/arrow'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** Nothing, or an empty text, as long as nothing is chosen. */
  text: string | undefined
  placeholder?: string
}

/** The right side of a form's row that leads to choices. It stands in whatever opens them. */
export const Chosen = ({text, placeholder = t('common.activityText.placeSelect')}: Props) => (
  <View style={styles.choice}>
    <Text numberOfLines={3} style={[styles.choiceText, !text && styles.nothing]}>
      {text || placeholder}
    </Text>
    <Arrow />
  </View>
)
