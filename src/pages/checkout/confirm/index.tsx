/*
 * Puts together the page where an order is confirmed. `useOpenCheckout` makes a checkout from the
 * route's parameters, and the page hands it down through a context, so most sections take no
 * props. While there is no checkout, a skeleton stands in its place, or a way to try again after a
 * failure.
 */
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {PrescriptionPatientCard} from '@/components/pharmacy/prescription-patient-card'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import {useIsSlow} from '@/hooks/use-is-slow'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {CheckoutContext} from './context'
import type {Checkout} from './context'
import {PlatformTotals} from './deductions'
import {PointsCard} from './deductions/points-card'
import {DeliverySection} from './delivery'
import {MethodTabs} from './delivery/method-tabs'
import {ConsultationSection} from './registration/consultation-section'
import {Registrations} from './registration'
import {PresaleTip} from './shop-order/presale'
import {ShopOrders} from './shop-order'
import {hasPrescription} from './submit/checks'
import {Footer} from './submit/footer'
import {useOpenCheckout} from './use-checkout'

export default function PreOrder() {
  const route = useRouteParams<'PreOrder'>({tradeContractId: 'number'})
  const {checkout, isRendering, isFailed, reload} = useOpenCheckout(route)
  // The checkout is looked at before the failure, so an order that is already there stays on the
  // page even when `isFailed` is set.
  return (
    <PageContainer title={t('trade.preorder.pageTitle')}>
      {checkout ? (
        <CheckoutContext value={checkout}>
          <Order checkout={checkout} isRendering={isRendering} />
        </CheckoutContext>
      ) : isFailed ? (
        <LoadFailed onRetry={reload} />
      ) : (
        <Skeleton kind="detail" />
      )}
    </PageContainer>
  )
}

/**
 * While a new answer is awaited the sections stay in place: `isRendering` reaches only the footer
 * and the loading toast. The slot's `baseData` decides between two layouts: without it, an order
 * that needs a doctor gets the consultation section above the shops; with it, the patient's card
 * follows below them.
 */
function Order({checkout, isRendering}: {checkout: Checkout; isRendering: boolean}) {
  const {params} = checkout
  const {preOrderCommonData: slot} = useCommonData()
  // The slot can be missing, and the check then gets an empty object.
  const needsDoctor = hasPrescription(params, slot ?? {})
  return (
    <>
      <MethodTabs />
      <Sections>
        <DeliverySection />
        <Registrations />
        {needsDoctor && (
          <Section flush>
            <ProcessDescription isShowAction={false} />
          </Section>
        )}
        {needsDoctor && !slot?.baseData && <ConsultationSection />}
        <ShopOrders />
        {slot?.baseData && <PrescriptionPatientCard demand={slot.baseData} />}
        <PresaleTip />
        <PointsCard />
        <PlatformTotals />
      </Sections>
      <Footer isRendering={isRendering} />
      {/* The buyer can leave, or change their mind: the newest choice counts. */}
      <Loading toast mask={false} visible={useIsSlow(isRendering)} />
    </>
  )
}
