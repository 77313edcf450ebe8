import {getPatientListApi} from '@/api/basic/patient'
import {getApiItemPurchaseLastInfo} from '@/api/item/purchase'

export type KnownHealth = Awaited<ReturnType<typeof getKnownHealth>>

/**
 * Asks for the patient of the last purchase and for all saved patients. If one of the requests fails, the other's answer
 * counts alone.
 */
export async function getKnownHealth() {
  const [last, saved] = await Promise.allSettled([getApiItemPurchaseLastInfo({type: 1}), getPatientListApi()])
  if (last.status === 'rejected' && saved.status === 'rejected') throw last.reason
  return {
    last: last.status === 'fulfilled' ? last.value?.purchaseOrder?.baseData?.patientInfo : undefined,
    patients: saved.status === 'fulfilled' ? saved.value : undefined,
  }
}
