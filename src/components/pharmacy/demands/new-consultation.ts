import {pick} from 'es-toolkit/object/pick'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {nameGoods} from '@/components/order/order-name'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {isUnderWay} from './status'

/** Shows why the pharmacist has refused a prescription, and offers a new consultation. */
export const explainRefusal = (demand: PrescriptionDemand, from: string | undefined) =>
  offerConsultation(demand, from, t('prescription.action.refusal'), demand.rejectionReason || t('trade.order.none'))

/** If the doctor may still answer, this first asks whether the user wants a new consultation. */
export const consultAgain = (demand: PrescriptionDemand, from: string | undefined) =>
  isUnderWay(demand) ? offerConsultation(demand, from, undefined, t('consultation.stillOpen')) : consult(demand, from)

/** What a page's parameters may tell about a patient: nothing about their health. */
const identity = ['name', 'mobile', 'id_no', 'certificateNumber', 'guardianName', 'guardianCertificateNumber'] as const

/**
 * Opens a consultation about the same medicines for the same patient. `from` is the staff mall that shows the demand.
 */
function consult({id, purchaseOrderLineList, baseData}: PrescriptionDemand, from: string | undefined) {
  const goods = (purchaseOrderLineList ?? []).map(({shopSkuId, purchaseQty}) => ({shopSkuId, purchaseQty}))
  const type = from === 'internal' ? 'internal' : 'normal'
  // Without goods, the patient has left the choice of medicines to the doctor.
  if (!goods.length) {
    const askedFor = pick(baseData?.patientInfo ?? {}, identity)
    return NavigationService.push('RequirementCreate', {type, askedFor})
  }
  NavigationService.push('ConsultationInfo', {
    shopSku: JSON.stringify(goods),
    type,
    askedFor: {certificateNumber: baseData?.patientInfo?.id_no, unansweredId: id},
  })
}

function offerConsultation(
  demand: PrescriptionDemand,
  from: string | undefined,
  title: string | undefined,
  text: string,
) {
  const {purchaseOrderLineList, baseData} = demand
  const medicines = nameGoods(
    (purchaseOrderLineList ?? []).map(({lineBaseData, purchaseQty}) => ({
      shopSku: lineBaseData?.shopSku ?? null,
      tradeQty: purchaseQty,
    })),
  )
  showConfirmDialog(title, text, () => consult(demand, from), {
    about: [baseData?.patientInfo?.name, medicines].filter(Boolean).join('\n'),
    okText: t('consultation.again'),
  })
}
