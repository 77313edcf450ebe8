import type {Patient} from '@/api/basic/patient'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {isReady} from '@/components/pharmacy/demands/status'
import {isSameIdNumber} from '@/utils/identity-card'
import {isKnownIn} from './health'
import type {Goods} from './medicines'

/**
 * Tells how the patient's latest demand for a prescription stands: with the pharmacist, ready to be bought, or with the
 * doctor. Undefined if it is finished, refused, or for other medicines, if it can be bought only on another platform, or
 * if the doctor doesn't know an allergy or the like that was saved since.
 */
export function standingOf(
  demand: PrescriptionDemand | null | undefined,
  goods: readonly Goods[],
  patient: Patient,
): 'inReview' | 'ready' | 'waitsForDoctor' | undefined {
  const {status, auditStatus, saleChannelCode, baseData, purchaseOrderLineList} = demand ?? {}
  const lines = purchaseOrderLineList ?? []
  const written = baseData?.patientInfo ?? {}
  const isSame =
    lines.length === goods.length &&
    goods.every((one) => lines.some(({shopSkuId}) => String(shopSkuId) === String(one.shopSkuId))) &&
    written.name === patient.name &&
    isSameIdNumber(written.id_no, patient.certificateNumber) &&
    isKnownIn(written, patient)
  if (!isSame) return undefined
  const isInReview = auditStatus === 'WAITING_AUDIT'
  if (!isInReview && auditStatus !== 'AUDIT_PASS') return undefined
  if (status === 'WAITING_SYC') return 'waitsForDoctor'
  if (status !== 'WAITING_ORDER') return undefined
  if (isInReview) return 'inReview'
  return isReady({status, saleChannelCode}) ? 'ready' : undefined
}
