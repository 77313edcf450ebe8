/*
 * Shows search, prescriptions and cart in three tabs for the customer whose id is in the common
 * data. Without that id the page gives way to the user center, and until the place and the
 * merchant are known, a skeleton stands in for the content. One search provider surrounds
 * whichever tab is open and passes the place to it. On mount, the page also hands its own route
 * key down to the page for signing in.
 */
import {useEffect} from 'react'
import {Cart} from '@/components/cart'
import {CartProvider} from '@/components/cart/context'
import {CustomerBand} from '@/components/common/customer-band'
import {Skeleton} from '@/components/common/skeleton'
import {PrescriptionList} from '@/components/pharmacy/demands'
import type {SearchParams} from '@/components/search/context'
import {SearchPanel} from '@/components/search/layout'
import {useSearchParams} from '@/components/search/params'
import {SearchProvider} from '@/components/search/provider'
import {useSearchPlace} from '@/components/search/use-search-place'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {MallHead} from '@/pages/employee/shared/mall-head'
import {StaffMall, useMallTab} from '@/pages/employee/shared/staff-mall'
import type {MallTab} from '@/pages/employee/shared/staff-mall'
import {useCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CustomerMarket: SearchParams & {tabIndex?: number}
  }
}

const tabs: readonly MallTab[] = [
  {icon: 'daikexiadan', label: 'user.home.service.customerOrder', title: 'user.home.service.customerOrder'},
  {icon: 'chufangxuqiudan', label: 'prescription.list.title'},
  {icon: 'shopping-cart', label: 'trade.cart.pageTitle', trackTitle: 'trade.cart.pageTitle'},
]
/**
 * Positions in the array above, so both must change together if the tabs are reordered. The cart,
 * at 2, is the one tab without the mall's head and the customer's band.
 */
const [SEARCH, DEMANDS, CART] = [0, 1, 2]

/** The mall in which an employee orders for a customer. Cart, prescriptions and prices are the customer's. */
export default function CustomerMarket() {
  const {keyword} = useSearchParams()
  const [tab, setTab] = useMallTab(tabs)

  const {customerId} = useCommonData()
  // Replacing takes the empty mall out of the history, so going back doesn't lead into it again.
  useLeaveEmptyPage(!customerId, () => NavigationService.replace('UserCenter'))

  // The page for signing in then empties its form for the next customer. Staff who open a member card first reach this mall
  // from another page, so that page can't notice by itself.
  useEffect(() => {
    // Read once per mount. Without a current route nothing is handed down, and the form keeps its
    // contents.
    const lastMarket = NavigationService.getCurrentNav()?.key
    if (lastMarket) NavigationService.handDown('ReleaseCustomerOrder', {lastMarket})
  }, [])

  const {place, loading} = useSearchPlace()
  const isLookingForMerchant = useMerchantLookup()
  // The provider is keyed by the customer, so another id mounts everything below it anew and no
  // search or cart state passes from one customer to the next.
  return (
    <StaffMall tabs={tabs} tab={tab} onChoose={setTab}>
      {tab !== CART && (
        <>
          <MallHead from="customerMarket" word={keyword} isTop={tab === DEMANDS} />
          <CustomerBand />
        </>
      )}
      {customerId && !loading && !isLookingForMerchant ? (
        <SearchProvider key={customerId} place={place}>
          {tab === SEARCH && <SearchPanel currentIndex={tab} />}
          {tab === DEMANDS && <PrescriptionList from="customerMarket" />}
          {tab === CART && (
            <CartProvider>
              <Cart from="internal" />
            </CartProvider>
          )}
        </SearchProvider>
      ) : (
        <Skeleton kind="grid" />
      )}
    </StaffMall>
  )
}
