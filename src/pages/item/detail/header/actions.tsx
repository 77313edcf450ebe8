import {HeaderButton} from '@/components/common/header/header-button'
import {MoreButton} from '@/components/shortcuts/more-button'
import {SHOP_TYPE} from '@/constants/shop'
import {useCartCount} from '@/hooks/use-cart-count'
import {Badge} from '@/kit/badge'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import {useItemDetail} from '../data/context'
import {styles} from './style'
import {useShareItem} from './use-share-item'

const MENU = ['message', 'home', 'collect', 'history'] as const

/** At the right of the header. */
export function Actions() {
  const {isInternal, isIntegralMall} = useItemDetail()
  return (
    <>
      {isIntegralMall && <CartButton />}
      {!isInternal && !isIntegralMall && <ShareButton />}
      <MoreButton entries={MENU} />
    </>
  )
}

const ShareButton = () => (
  <HeaderButton icon="share" label={t('trade.itemDetail.header.share')} onPress={useShareItem()} />
)

function CartButton() {
  const {shopType} = useItemDetail().staticData.site
  const cartCount = useCartCount(useIsScreenShownDeferred())
  return (
    <Badge text={cartCount} containerStyle={styles.count}>
      <HeaderButton
        icon="new-shopping-cart"
        label={t('trade.cart.pageTitle')}
        onPress={() => NavigationService.navigate('Cart', {businessType: shopType || SHOP_TYPE.b2c})}
      />
    </Badge>
  )
}
