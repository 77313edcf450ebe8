import {Cart} from '@/components/cart'
import {CartProvider} from '@/components/cart/context'
import {PageContainer} from '@/components/common/page-container'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    TabCart: RouteParams['Cart']
    AliasTabCart: RouteParams['Cart']
  }
}

/** The cart among the tabs, which already keep clear of the phone's lower edge. */
export default function TabCart() {
  useLocationConsent()
  return (
    <PageContainer trackTitle={t('trade.cart.pageTitle')} forceInset={{bottom: 'never'}}>
      <CartProvider isInTab>
        <Cart />
      </CartProvider>
    </PageContainer>
  )
}
