/*
 * Shows a store with its facts and a row of buttons. The upper part is a single link to the shop's
 * home page, and the footer lies outside it, so that its buttons have presses of their own. The
 * texts for hours, address and distance are derived by helpers. Calling and directions go through
 * `callStore` and `showDirections`, which show a message if the number or the position is missing.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {callStore} from '@/components/shop/call-store'
import {showDirections} from '@/components/shop/show-directions'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {Place} from '@/services/map/directions'
import {NavigationService} from '@/services/navigation'
import {formatDistance} from '@/utils/distance'
import {addressOf, hoursOf} from './facts'
import {StoreLogo, StoreTags} from './parts'
import {styles, BUTTON_COLOUR} from './style'

/** `shopLabel` must hold the labels' names, which come from `labelNames`. */
interface Props extends ShopRecord {
  /** The start of the directions to the store. The default is the phone's position. */
  currentLocation?: Place
}

/**
 * The pharmacist button passes this to `ShopHome` as `currentIndex`, while a press on the card
 * itself passes no index.
 */
const PHARMACISTS_TAB = 1

/**
 * `currentLocation` is split off because it isn't part of the record, which is passed on whole to
 * the helpers and to `StoreTags`.
 */
export function StoreCard({currentLocation, ...store}: Props) {
  const {id: shopId, name, shopContractMobile: mobile, geoLocation} = store
  // Without a `geoLocation` both coordinates are undefined, and `showDirections` then reports a
  // missing address instead of opening the directions.
  const place = {latitude: geoLocation?.lat, longitude: geoLocation?.lon, name}

  return (
    <View style={styles.card}>
      <Touchable style={styles.body} onPress={() => NavigationService.navigate('ShopHome', {shopId})}>
        <View style={styles.head}>
          <StoreLogo src={store.logo} size={54} />
          <View style={styles.beside}>
            <View style={styles.nameRow}>
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              <Text style={styles.distance}>{formatDistance(store.distance)}</Text>
            </View>
            <StoreTags {...store} />
          </View>
        </View>
        <Fact caption={t('item.store.hours')} value={hoursOf(store)} />
        <Fact caption={t('item.store.phone')} value={mobile} />
        <Fact caption={t('item.store.fullAddress')} value={addressOf(store)} />
      </Touchable>
      <View style={styles.footer}>
        {!!store.pharmacistDimensionalBarcode && (
          <StoreButton
            icon="doctor"
            text={t('item.share.contactPharmacist')}
            onPress={() => NavigationService.navigate('ShopHome', {shopId, currentIndex: PHARMACISTS_TAB})}
          />
        )}
        <StoreButton icon="call" text={t('item.store.call')} onPress={() => callStore(mobile)} />
        <StoreButton
          icon="guide"
          text={t('item.store.directions')}
          onPress={() => showDirections(place, currentLocation)}
        />
      </View>
    </View>
  )
}

/**
 * The caption stays when the value is empty, so a store with only a name still shows three
 * captions with nothing beside them. A long address is cut after three lines.
 */
const Fact = ({caption, value}: {caption: string; value?: string | null}) => (
  <View style={styles.fact}>
    <Text style={styles.caption}>{caption}</Text>
    <Text numberOfLines={3} style={styles.value}>
      {value}
    </Text>
  </View>
)

const StoreButton = ({icon, text, onPress}: {icon: IconType; text: string; onPress: () => void}) => (
  <Touchable style={styles.button} onPress={onPress}>
    <Icon type={icon} size="xxs" color={BUTTON_COLOUR} />
    <Text numberOfLines={1} style={styles.buttonText}>
      {text}
    </Text>
  </Touchable>
)
