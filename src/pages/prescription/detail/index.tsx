/*
 * Shows one prescription demand with its number, medicines and patient, and a bar with at most one
 * action. AskedDemand loads the demand by the id of the route, and the same object then fills the
 * cards and decides on the button. The route's "from" goes along to the actions, where it can hide
 * the order button and is handed on to a new consultation or the explanation of a refusal.
 */
import type {PrescriptionDemand} from '@/api/item/purchase'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import type {DemandHost} from '@/components/pharmacy/demands/actions'
import {PrescriptionCard} from '@/components/pharmacy/demands/card'
import {consultAgain, explainRefusal} from '@/components/pharmacy/demands/new-consultation'
import {canConsultAgain, isReady, isUnderWay, isUsed} from '@/components/pharmacy/demands/status'
import {useOrderOpener} from '@/components/pharmacy/demands/use-order-opener'
import {PrescriptionPatientCard} from '@/components/pharmacy/prescription-patient-card'
import {ProcessDescription} from '@/components/pharmacy/process-description'
import {useRouteParams} from '@/hooks/use-route-params'
import {openDemandCheckout} from '@/services/checkout/demand'
import {t} from '@/services/intl'
import {AskedDemand} from '../shared/asked-demand'

export default function PrescriptionDetail() {
  const {id, from} = useRouteParams<'PrescriptionDetail'>({id: 'number'})
  return (
    <PageContainer title={t('prescription.detail.title')}>
      <AskedDemand id={id}>
        {(demand) => (
          <>
            <Sections>
              <Section>
                <InfoRow label={t('prescription.detail.number')} value={demand.purchaseOrderCode} copy />
              </Section>
              <PrescriptionCard data={demand} from="prescription-detail" />
              <PrescriptionPatientCard demand={{...demand.baseData, purchaseDetailId: demand.id}} />
              {isUnderWay(demand) && (
                <Section flush>
                  <ProcessDescription title={t('prescription.detail.process')} isShowAction={false} />
                </Section>
              )}
            </Sections>
            <Actions demand={demand} from={from} />
          </>
        )}
      </AskedDemand>
    </PageContainer>
  )
}

/**
 * The order of the checks is their priority: the first that holds decides, and a demand that meets
 * none gets no bar at all. A refused demand, for instance, shows the reason only if
 * canConsultAgain has not claimed it before. A used demand of a customer doesn't stop at its own
 * check but goes on to the later ones.
 */
function Actions({demand, from}: {demand: PrescriptionDemand; from: DemandHost | undefined}) {
  // The hook stands before the first return because React needs the same hooks in every render,
  // although only a used demand uses openOrder.
  const [openOrder, isOpening] = useOrderOpener(demand.id)
  if (isReady(demand)) {
    // The shop comes from the demand itself and may be undefined. The press doesn't wait for the
    // checkout, so this button has no loading state.
    const buy = () => void openDemandCheckout(demand, demand.baseData?.shop?.id)
    return <Action text={t('prescription.action.buy')} onPress={buy} />
  }
  // Staff can't open a customer's order.
  if (isUsed(demand) && from !== 'customerMarket') {
    return <Action text={t('trade.payResult.lookOrder')} loading={isOpening} onPress={openOrder} />
  }
  if (canConsultAgain(demand)) {
    return <Action text={t('consultation.again')} onPress={() => consultAgain(demand, from)} />
  }
  if (demand.status === 'AUDIT_REJECT') {
    return <Action text={t('prescription.action.refusal')} onPress={() => explainRefusal(demand, from)} />
  }
  return null
}

/**
 * Everything but the text goes straight to BarButton, so loading stays undefined unless an action
 * sets it.
 */
const Action = ({text, ...button}: {text: string; loading?: boolean; onPress: () => void}) => (
  <BottomBar>
    <BarButton {...button}>{text}</BarButton>
  </BottomBar>
)
