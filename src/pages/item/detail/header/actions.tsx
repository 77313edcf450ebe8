/*
 * Picks the buttons of the item's header by shopping mode. The points mall and the internal mall
 * offer a cart, and sharing appears only outside both.
 */
import {HeaderButton} from '@/components/common/header/header-button'
import {CartButton} from '@/components/shortcuts/cart-button'
import {MoreButton} from '@/components/shortcuts/more-button'
import {SHOP_TYPE} from '@/constants/shop'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useItemDetail} from '../data/context'
import {useShareItem} from './use-share-item'

export function Actions() {
  const {isInternal, isPointsMall} = useItemDetail()
  return (
    <>
      {isPointsMall && <PointsCartButton />}
      {isInternal && <CartButton />}
      {!isInternal && !isPointsMall && <ShareButton />}
      <MoreButton />
    </>
  )
}

/**
 * The hook runs in a component of its own, so nothing of sharing is set up where the button isn't
 * shown.
 */
const ShareButton = () => (
  <HeaderButton icon="share" label={t('trade.itemDetail.header.share')} onPress={useShareItem()} />
)

function PointsCartButton() {
  const {shopType} = useItemDetail().staticData.site
  // `||` also replaces an empty shop type by B2C, which `??` would let through.
  return <CartButton onPress={() => NavigationService.navigate('Cart', {businessType: shopType || SHOP_TYPE.b2c})} />
}
