/*
 * Draws the checkout page in one of three states: the order, a failure that can be retried, or a
 * placeholder. The route parameters go into `useOpenCheckout`, and its checkout reaches the
 * sections through context, while the flags for calculating and submitting go down as props to the
 * footer. A checkout takes precedence over an error, so the failure appears only while there is no
 * checkout to show.
 */
import {memo, useState} from 'react'
import {CustomerBand} from '@/components/common/customer-band'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {PrescriptionPatientCard} from '@/components/pharmacy/prescription-patient-card'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSettled} from '@/kit/use-settled'
import {t} from '@/services/intl'
import {useIsScreenShown} from '@/services/navigation'
import {CheckoutContext} from './context'
import {PlatformTotals} from './deductions'
import {PointsCard} from './deductions/points-card'
import {DeliverySection} from './delivery'
import {MethodTabs} from './delivery/method-tabs'
import {Consultation} from './registration/consultation'
import {Registrations} from './registration'
import {PresaleTip} from './shop-order/presale'
import {ShopOrders} from './shop-order'
import {useSlot} from './slot'
import {SpotsContext, createSpots} from './spot'
import {Footer} from './submit/footer'
import {useOpenCheckout} from './use-open-checkout'

export default function PreOrder() {
  const route = useRouteParams<'PreOrder'>({tradeContractId: 'number', orderId: 'number'})
  const {checkout, isCalculating, error, reload} = useOpenCheckout(route)
  // Submitting needs two things: a shown screen that has settled, and no calculation in progress.
  // Either one alone keeps `canSubmit` false.
  const hasSettled = useSettled(useIsScreenShown())
  return (
    <PageContainer title={t('trade.preorder.pageTitle')}>
      <CustomerBand />
      {checkout ? (
        <CheckoutContext value={checkout}>
          <Order isCalculating={isCalculating} canSubmit={hasSettled && !isCalculating} />
        </CheckoutContext>
      ) : error ? (
        <LoadFailed error={error} onRetry={reload} />
      ) : (
        <Skeleton kind="detail" />
      )}
    </PageContainer>
  )
}

/** `memo` keeps the whole order from being drawn again for each letter that the buyer types into a note. */
const Order = memo(function Order(state: {isCalculating: boolean; canSubmit: boolean}) {
  // `createSpots` is passed and not called, so it runs for the first render and the same spots,
  // with the scroller's ref, serve later renders.
  const [spots] = useState(createSpots)
  return (
    <SpotsContext value={spots}>
      <MethodTabs />
      <Sections ref={spots.scroller}>
        <DeliverySection />
        <Registrations />
        <Consultation />
        <ShopOrders />
        <Patient />
        <PresaleTip />
        <PointsCard />
        <PlatformTotals />
      </Sections>
      <Footer {...state} />
    </SpotsContext>
  )
})

/**
 * Reads the slot itself and draws nothing while `baseData` is missing.
 */
function Patient() {
  const {baseData: demand} = useSlot()
  return demand && <PrescriptionPatientCard demand={demand} />
}
