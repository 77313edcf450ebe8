/*
 * Draws a round cart button with the number of goods in its corner. One text serves both the badge
 * and the spoken label.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useCartCount} from '@/hooks/use-cart-count'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {openCart} from '@/services/shopping-mode'
import {themes} from '@/utils/style'
import {styles} from './style'

/** By the length of its text. */
const BADGE_RIGHT = [0, -2, 0, -6]

/** The way to the cart, which floats over a page that sells goods. */
export function CartIcon() {
  const cartCount = useCartCount()

  // 99 stays "99", 100 becomes "99+", and 0 gives an empty text, which hides the badge. The text
  // has at most three characters, so its length always finds an entry in `BADGE_RIGHT`.
  const count = cartCount > 99 ? '99+' : cartCount > 0 ? String(cartCount) : ''
  return (
    <Touchable aria-label={`${t('trade.cart.pageTitle')} ${count}`.trim()} style={styles.button} onPress={openCart}>
      <View style={styles.disc}>
        <Icon type="shopping-cart" size={22} color={themes.$colorTextBase} />
        {!!count && (
          <View style={[styles.badge, {right: BADGE_RIGHT[count.length]}]}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </View>
    </Touchable>
  )
}
