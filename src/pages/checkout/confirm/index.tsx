import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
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
import {Agreement, agreementTypesOf} from './registration/agreement'
import {ConsultationSection} from './registration/consultation-section'
import {Registrations} from './registration'
import {PresaleTip} from './shop-order/presale'
import {ShopOrders} from './shop-order'
import {hasPrescription} from './submit/checks'
import {Footer} from './submit/footer'
import {useOpenCheckout} from './use-checkout'

export default function PreOrder() {
  const route = useRouteParams<'PreOrder'>({tradeContractId: 'number'})
  const {checkout, isRendering, isError, reload} = useOpenCheckout(route)
  return (
    <PageContainer title={t('trade.preorder.pageTitle')}>
      {checkout ? (
        <CheckoutContext value={checkout}>
          <Order checkout={checkout} isRendering={isRendering} />
        </CheckoutContext>
      ) : isError ? (
        <LoadFailed onRetry={reload} />
      ) : (
        <Skeleton kind="cards" />
      )}
    </PageContainer>
  )
}

function Order({checkout, isRendering}: {checkout: Checkout; isRendering: boolean}) {
  const {params, answer} = checkout
  const {preOrderCommonData: slot} = useCommonData()
  const needsDoctor = hasPrescription(params, slot ?? {})
  const agreements = params.isBalance ? [] : agreementTypesOf(answer)
  return (
    <>
      <MethodTabs />
      <Sections>
        <DeliverySection />
        <Registrations />
        {needsDoctor && <ProcessDescription isShowAction={false} />}
        {needsDoctor && !slot?.baseData && <ConsultationSection />}
        <ShopOrders />
        {slot?.baseData && <PrescriptionPatientCard demand={slot.baseData} />}
        <PresaleTip />
        <PointsCard />
        <PlatformTotals />
      </Sections>
      <Footer
        isRendering={isRendering}
        isAgreed={!agreements.length || !!slot?.agreementChecked}
        above={agreements.length > 0 && <Agreement types={agreements} />}
      />
      <Loading toast visible={useIsSlow(isRendering)} />
    </>
  )
}
