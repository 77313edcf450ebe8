/*
 * Draws the icon and caption that the address form places beside its street field, and leaves it
 * to the caller what a press does.
 */
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export const LocateButton = ({onPress}: {onPress: () => void}) => (
  <Touchable style={styles.locate} onPress={onPress}>
    <Icon type="address" size={18} color={themes.$primaryColor} />
    <Text style={styles.locateText}>{t('trade.address.positioning')}</Text>
  </Touchable>
)
