/*
 * Draws a round icon with a name, a tag and a text beside it. isService picks both the icon and
 * the words of the tag, so the two can't disagree. The name is cut to one line and the text to
 * two, which limits the height of the row however long they are.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  name: string | null | undefined
  /** The person belongs to customer service and isn't a pharmacist. */
  isService: boolean
  text: string | null | undefined
}

export const StaffMember = ({name, isService, text}: Props) => (
  <View style={styles.person}>
    <View style={styles.portrait}>
      <Icon type={isService ? 'customer-service' : 'doctor'} size={28} color={themes.$primaryDeep} />
    </View>
    <View style={styles.beside}>
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Tag viewStyle={styles.tag} textStyle={styles.tagText}>
          {t(isService ? 'shop.staff.service' : 'shop.staff.pharmacist')}
        </Tag>
      </View>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
  </View>
)
