import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {useCommonPosition} from '@/hooks/use-common-position'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {styles} from './style'

const variants = {
  home: {color: themes.$white, nameWidth: deviceWidth - 240, question: 'common.location.askHome'},
  market: {color: themes.$colorText, nameWidth: deviceWidth - 80, question: 'common.location.askMarket'},
} as const

interface Props {
  /** "home" is white. Below it hangs a bubble while the place is unknown, so its row must lie over the next one. */
  variant: keyof typeof variants
  /** With "home", a new place makes the public mall offer its member card again. */
  from?: 'home'
  /** The text for an unknown place. With it, a press opens the map without first asking about the phone's position. */
  unknown?: string
}

/** Shows the place to which the app delivers. A press opens the map, where another can be chosen. */
export function LocationButton({variant, from, unknown}: Props) {
  const {color, nameWidth, question} = variants[variant]
  const {location, loading} = useCommonPosition()
  const {rejectLocationPermission} = useCommonData()
  const place = location.poi?.name || location.reGeocodeName || (!location.isDefault && t('common.location.here'))
  const name = loading ? t('common.location.loading') : place

  function openMap() {
    const center = `${location.longitude ?? ''},${location.latitude ?? ''}`
    NavigationService.navigate('PoiMapPicker', {changedPosition: true, center, ...(from && {from})})
  }
  const ask = () => showConfirmDialog(t(`${question}.title`), t(`${question}.text`), openMap)

  return (
    <View style={styles.place}>
      <Touchable style={styles.button} onPress={name || unknown ? openMap : ask}>
        <Icon type="positioning" size={14} color={color} />
        <Text numberOfLines={1} style={[styles.name, {color}, !!name && {maxWidth: nameWidth}]}>
          {name || unknown || t(rejectLocationPermission ? 'common.location.denied' : 'common.location.unknown')}
        </Text>
        <Icon type="right" size={12} color={color} />
      </Touchable>
      {!name && variant === 'home' && (
        <View style={styles.hint}>
          <View style={styles.tip} />
          <Text style={styles.bubble}>{t('common.location.off')}</Text>
        </View>
      )}
    </View>
  )
}
