import {View} from 'react-native'
import {Arrow} from '@/components/common/section/arrow'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  text: string | undefined
  placeholder?: string
}

/** The right side of a form's row: the chosen text and an arrow. It doesn't react to presses itself. */
export const Chosen = ({text, placeholder = t('common.activityText.placeSelect')}: Props) => (
  <View style={styles.choice}>
    <Text numberOfLines={3} style={[styles.choiceText, !text && styles.nothing]}>
      {text || placeholder}
    </Text>
    <Arrow />
  </View>
)
