/*
 * Shows the customer hotline as a row whose number can be pressed to call it.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {CONTACT_PHONE} from '@/constants/environments'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {callPhone} from '@/utils/call-phone'
import {styles} from './style'

/** Only a press on the number calls it, not one elsewhere on the row. */
export function HotlineItem() {
  // Without a number the whole row is left out, so pages can use it unconditionally.
  if (!CONTACT_PHONE) return null
  // `row` gives the same height and line as the other rows, `hotline` puts label and number side
  // by side.
  return (
    <View style={[styles.row, styles.hotline]}>
      <Text style={styles.label}>{t('user.userSetting.customerHotline')}</Text>
      <Touchable role="link" style={styles.number} onPress={() => callPhone(CONTACT_PHONE)}>
        <Text style={styles.numberText}>{CONTACT_PHONE}</Text>
        <Icon type="telephone" size={16} style={styles.phone} />
      </Touchable>
    </View>
  )
}
