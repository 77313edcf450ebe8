/*
 * Joins home, prescriptions, cart and orders into one page. A single table holds both what the tab
 * bar shows and the component to draw, and the chosen index picks the body from it. OwnMall
 * surrounds whichever body is open and receives the function that enters the internal mall.
 */
import type {ComponentType} from 'react'
import {Cart} from '@/components/cart'
import {CartProvider} from '@/components/cart/context'
import {PrescriptionList} from '@/components/pharmacy/demands'
import {ServiceIcon} from '@/components/shortcuts/service-button'
import {OwnMall} from '@/design/own-mall'
import {MallHead} from '@/pages/employee/shared/mall-head'
import {StaffMall, useMallTab} from '@/pages/employee/shared/staff-mall'
import type {MallTab} from '@/pages/employee/shared/staff-mall'
import {enterInternalMall} from '@/services/shopping-mode'
import {MallHome} from './home'
import {StaffOrders} from './orders'

declare module '@/services/navigation/types' {
  interface RouteParams {
    InternalPurchase: {
      tabIndex?: number
      /** The tab that the list of orders opens first. `pageSize` belongs to that list too. */
      tab?: string
      pageSize?: number
    }
  }
}

/**
 * Links address these tabs by position, 2 being the cart and 3 the orders, so a tab inserted
 * before them would send those links elsewhere.
 */
const tabs: readonly (MallTab & {Body: ComponentType})[] = [
  {
    icon: 'neigoushangcheng',
    label: 'user.home.service.staffMall',
    title: 'user.home.service.staffMall',
    Body: MallHome,
  },
  {
    icon: 'chufangxuqiudan',
    label: 'prescription.list.title',
    // This tab has no title, so its head is marked as the top of the screen.
    Body: () => (
      <>
        <MallHead from="internal" isTop />
        <PrescriptionList from="internal" />
      </>
    ),
  },
  {
    icon: 'shopping-cart',
    label: 'trade.cart.pageTitle',
    trackTitle: 'trade.cart.pageTitle',
    Body: () => (
      <CartProvider>
        <Cart from="internal" />
      </CartProvider>
    ),
  },
  {
    icon: 'orders',
    label: 'employee.mall.orders',
    title: 'order.manage.myOrder',
    rightContent: <ServiceIcon />,
    Body: StaffOrders,
  },
]

/** The mall in which employees buy for themselves at reduced prices, up to a yearly quota. */
export default function InHouseMall() {
  const [tab, setTab] = useMallTab(tabs)
  // Each Body is a component of its own, so a change of tab unmounts the former one and drops its
  // local state.
  const {Body} = tabs[tab]!
  return (
    <StaffMall tabs={tabs} tab={tab} onChoose={setTab}>
      <OwnMall enter={enterInternalMall}>
        <Body />
      </OwnMall>
    </StaffMall>
  )
}
