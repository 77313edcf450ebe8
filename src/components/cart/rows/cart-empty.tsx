import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import {styles} from './style'

const openFavourites = () => NavigationService.navigate('MyCollection')

/** `onShop`: in a mall of its own, from which neither Home nor the favourites lead back. */
export const CartEmpty = ({onShop}: {onShop?: (() => void) | undefined}) => (
  <NoData
    kind="cart"
    style={styles.empty}
    actions={[
      !onShop && {text: t('trade.cart.goFavoriteBtn'), onPress: openFavourites},
      {text: t('trade.cart.goShoppingBtn'), onPress: onShop ?? openHome},
    ]}
  />
)
