import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {RowOwner} from '@/components/common/form-section/opener'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

interface Props extends Pick<RowOwner, 'row'> {
  /** The name of the place. */
  value?: string
  openMap: () => void
}

/** The place of an address. It is chosen on the map, which may want to locate the phone. */
export function PoiPickerField({value, openMap, row}: Props) {
  const ask = () =>
    showConfirmDialog(t('common.location.askMarket.title'), t('common.location.askMarket.text'), openMap)
  return row(
    <View style={styles.value}>
      <Text numberOfLines={2} style={[styles.text, !value && styles.placeholder]}>
        {value || t('trade.address.placeholder.street')}
      </Text>
      <View style={styles.locate}>
        <Icon type="address" size={18} color={themes.$primaryColor} />
        <Text style={styles.locateText}>{t('trade.address.positioning')}</Text>
      </View>
    </View>,
    {onPress: ask},
  )
}
