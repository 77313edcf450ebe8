/*
 * Puts the cart's count on a header button that opens the cart, unless the caller passes another
 * action.
 */
import {HeaderButton} from '@/components/common/header/header-button'
import {useCartCount} from '@/hooks/use-cart-count'
import {Badge} from '@/kit/badge'
import {t} from '@/services/intl'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {openCart} from '@/services/shopping-mode'
import {createStyle} from '@/utils/style'

/**
 * The count lies over the button, so it must let presses through.
 */
const styles = createStyle({count: {top: 3, right: 4, pointerEvents: 'none'}})

export function CartButton({onPress = openCart}: {onPress?: () => void}) {
  const count = useCartCount(useIsScreenShownDeferred())
  // A count of 3 is read out after the title; 0 leaves the title alone.
  return (
    <Badge text={count} containerStyle={styles.count}>
      <HeaderButton
        icon="shopping-cart"
        label={`${t('trade.cart.pageTitle')} ${count || ''}`.trim()}
        onPress={onPress}
      />
    </Badge>
  )
}
