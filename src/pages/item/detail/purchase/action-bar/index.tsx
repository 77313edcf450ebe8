/*
 * Draws the bar at the bottom of the item page. `barOf` decides what is in it: a hint, the entries
 * for store, cart and favourites, and the buttons. A press on a button hands its source to
 * `onShow`, or shows the refusal as a toast if there is one.
 */
import {View} from 'react-native'
import {BottomBar} from '@/components/common/bottom-bar'
import {useCartCount} from '@/hooks/use-cart-count'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {useItemDetail} from '../../data/context'
import type {OpenSkuSheet} from '../../data/context'
import {PurchaseButton} from '../button'
import {barOf} from '../buttons'
import {Entry} from './entry'
import {Favourite} from './favourite'
import {MarqueeText} from './marquee-text'
import {styles} from './style'

interface Props {
  /** Missing for a gift, which can't be bought. */
  onShow?: OpenSkuSheet
}

export function ActionBar({onShow}: Props) {
  const item = useItemDetail()
  // A button with a refusal turns grey but isn't disabled by it, as a press must still show the
  // reason. The texts are also the keys, so no two buttons of a bar may share one.
  const {tip, hasEntries, openers} = barOf(item)
  if (!openers.length) return null
  return (
    <>
      {!!tip && <MarqueeText text={tip} />}
      <BottomBar>
        {hasEntries && <Entries />}
        {openers.map(({opens, refusal, ...face}, index) => (
          <PurchaseButton
            key={face.text}
            isMain={index === openers.length - 1}
            face={refusal ? {...face, colour: 'off'} : face}
            onPress={() => (refusal ? Toast.info(refusal) : onShow?.(opens))}
          />
        ))}
      </BottomBar>
    </>
  )
}

/**
 * An internal item has only the store entry. While a `customerId` is set, the favourites are left
 * out but the cart stays.
 */
function Entries() {
  const {staticData, isInternal} = useItemDetail()
  const {customerId} = useShoppingMode()
  const {shopId} = staticData.itemInfo
  return (
    <View style={styles.entries}>
      <Entry
        icon="store"
        text={t('item.actionBar.store')}
        onPress={() => NavigationService.navigate('ShopHome', {shopId})}
      />
      {!isInternal && (
        <>
          <CartEntry />
          {!customerId && <Favourite />}
        </>
      )}
    </View>
  )
}

const CartEntry = () => (
  <Entry
    icon="new-shopping-cart"
    text={t('member.basic.shopCart')}
    count={useCartCount()}
    onPress={() => NavigationService.navigate('Cart')}
  />
)
