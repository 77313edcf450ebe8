/*
 * Shows the shared cart as a page, inside the provider that its parts take their common state
 * from.
 */
import {Cart} from '@/components/cart'
import {CartProvider} from '@/components/cart/context'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function CartPage() {
  return (
    <PageContainer trackTitle={t('trade.cart.pageTitle')}>
      <CartProvider>
        <Cart />
      </CartProvider>
    </PageContainer>
  )
}
