import type {PrescriptionDemand} from '@/api/item/purchase'
import {nameGoods} from '@/components/order/order-name'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'

/** Shows why the pharmacist has refused a prescription, and offers a new consultation. */
export const explainRefusal = (demand: PrescriptionDemand, from: string | undefined) =>
  offerConsultation(demand, from, t('prescription.action.refusal'), demand.rejectionReason || t('trade.order.none'))

/** Asks first whether the user wants a new consultation, since the doctor may still answer the last one. */
export const consultAgain = (demand: PrescriptionDemand, from: string | undefined) =>
  offerConsultation(demand, from, undefined, t('consultation.stillOpen'))

/**
 * Offers a consultation about the same medicines for the same patient. `from` is the staff mall that shows the demand.
 */
function offerConsultation(
  {id, purchaseOrderLineList, baseData}: PrescriptionDemand,
  from: string | undefined,
  title: string | undefined,
  text: string,
) {
  const goods = (purchaseOrderLineList ?? []).map(({shopSkuId, purchaseQty}) => ({shopSkuId, purchaseQty}))
  const type = from === 'internal' ? 'internal' : 'normal'
  const consult = () =>
    goods.length
      ? NavigationService.push('ConsultationInfo', {
          shopSku: JSON.stringify(goods),
          type,
          askedFor: {certificateNumber: baseData?.patientInfo?.id_no, unansweredId: id},
        })
      : NavigationService.push('RequirementCreate', {type}) // The patient has left the choice of medicines to the doctor.
  const medicines = nameGoods(
    (purchaseOrderLineList ?? []).map(({lineBaseData, purchaseQty}) => ({
      shopSku: lineBaseData?.shopSku ?? null,
      tradeQty: purchaseQty,
    })),
  )
  showConfirmDialog(title, text, consult, {
    about: [baseData?.patientInfo?.name, medicines].filter(Boolean).join('\n'),
    okText: t('consultation.again'),
  })
}
