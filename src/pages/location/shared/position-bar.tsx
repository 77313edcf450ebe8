/*
 * Shows the name of a place beside a button that changes it, and works out that name from a
 * position.
 */
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * Takes the most precise name there is. With only a city 上海市 and a district 黄浦区 it gives 上海市黄浦区.
 * The defaults keep a missing part from appearing as the word "undefined".
 */
export function placeNameOf({poi, reGeocodeName, addressComponent: {city = '', district = ''} = {}}: PositionInfo) {
  return poi?.name || reGeocodeName || city + district || t('common.location.here')
}

interface Props {
  name?: string
  action: string
  onPress: () => void
}

export const PositionBar = ({name, action, onPress}: Props) => (
  <HeldView style={styles.bar}>
    <Icon type="address" size={18} color={themes.$primaryColor} />
    <Text numberOfLines={1} style={styles.here}>
      {name}
    </Text>
    <Touchable style={styles.action} onPress={() => onPress()}>
      <Icon type="positioning" size={16} color={themes.$primaryDeep} />
      <Text style={styles.actionText}>{action}</Text>
    </Touchable>
  </HeldView>
)
