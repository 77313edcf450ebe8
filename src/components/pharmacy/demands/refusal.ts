import type {PrescriptionDemand} from '@/api/item/purchase'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'

/**
 * Shows why the pharmacist has refused a prescription, and offers a new consultation about the same medicines for the
 * same patient. `from` is the staff mall that shows the demand.
 */
export function explainRefusal(demand: PrescriptionDemand, from: string | undefined) {
  const {rejectionReason, purchaseOrderLineList, baseData} = demand
  const goods = (purchaseOrderLineList ?? []).map(({shopSkuId, purchaseQty}) => ({shopSkuId, purchaseQty}))
  const consult = () =>
    NavigationService.push('ConsultationInfo', {
      shopSku: JSON.stringify(goods),
      type: from === 'internal' ? 'internal' : 'normal',
      askedFor: {certificateNumber: baseData?.patientInfo?.id_no},
    })
  showConfirmDialog(t('prescription.action.refusal'), rejectionReason || t('trade.order.none'), consult, {
    okText: t('consultation.again'),
  })
}
