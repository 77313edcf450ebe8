import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

/** Leads to the map, which may want to locate the phone. */
export function LocateButton({onPress}: {onPress: () => void}) {
  const ask = () =>
    showConfirmDialog(t('common.location.askMarket.title'), t('common.location.askMarket.text'), onPress)
  return (
    <Touchable style={styles.locate} onPress={ask}>
      <Icon type="address" size={18} color={themes.$primaryColor} />
      <Text style={styles.locateText}>{t('trade.address.positioning')}</Text>
    </Touchable>
  )
}
