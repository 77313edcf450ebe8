/*
 * Draws the notice for an empty cart with a button to the goods, preceded by one to the favourites
 * unless the shopping mode is internal or has a customer id.
 */
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openGoods, useShoppingMode} from '@/services/shopping-mode'
import {styles} from './style'

const openFavourites = () => NavigationService.navigate('MyCollection')

export function CartEmpty() {
  const {isInternal, customerId} = useShoppingMode()
  // The first action is `false` when it doesn't apply, so the list keeps its length.
  return (
    <NoData
      kind="cart"
      style={styles.empty}
      actions={[
        !isInternal && !customerId && {text: t('trade.cart.goFavoriteBtn'), onPress: openFavourites},
        {text: t('trade.cart.goShoppingBtn'), onPress: openGoods},
      ]}
    />
  )
}
