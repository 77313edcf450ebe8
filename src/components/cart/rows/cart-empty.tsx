import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

export const CartEmpty = () => (
  <NoData
    kind="cart"
    style={styles.empty}
    actions={[
      {text: t('trade.cart.goFavoriteBtn'), onPress: () => NavigationService.navigate('MyCollection')},
      {text: t('trade.cart.goShoppingBtn'), onPress: () => NavigationService.navigate('Main', {screen: 'Home'})},
    ]}
  />
)
