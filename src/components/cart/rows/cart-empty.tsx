import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import {styles} from './style'

const openFavourites = () => NavigationService.navigate('MyCollection')

/** `onShop` leads to the goods of a staff mall. There the button for the favourites is left out. */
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
