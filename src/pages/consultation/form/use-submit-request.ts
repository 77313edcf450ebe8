import {useState} from 'react'
import type {Patient} from '@/api/basic/patient'
import {getInnerPurchaseLastWaitingOrder} from '@/api/item/purchase'
import type {Inquiry, PatientRecord} from '@/api/item/purchase'
import {useSendOnce} from '@/hooks/use-send-once'
import {openDemandCheckout} from '@/services/checkout/demand'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {getGender, isUnderEighteen} from '@/utils/identity-card'
import {useDoctor} from '../shared/use-doctor'
import {standingOf} from './earlier-demand'
import type {Goods} from './medicines'

/**
 * After a request to a doctor the button is disabled for this long. Buyers who return at once haven't meant to ask
 * twice.
 */
const REST_MS = 5000

interface Case {
  goods: readonly Goods[]
  patient: Patient
  purchaseOrder: Inquiry['purchaseOrder']
}

/**
 * Sends the result of `prepare` to a doctor. If the same medicines were asked for before, the buyer can use that demand
 * instead, unless it is `unansweredId` and still waits for the doctor.
 */
export function useSubmitRequest(
  type: string | undefined,
  unansweredId: number | undefined,
  prepare: () => Promise<Case | undefined>,
) {
  const askDoctor = useDoctor(type)
  const [isResting, setResting] = useState(false)
  const [consult, isConsulting] = useSendOnce(async (known?: Case) => {
    const asked = known ?? (await prepare())
    if (!asked) return
    await askDoctor(asked.purchaseOrder)
    // `useSendOnce` would count as a press that is still under way, and a return to the app would then ask nothing.
    setResting(true)
    setTimeout(() => setResting(false), REST_MS)
  })

  async function ask(asked: Case) {
    const {goods, patient} = asked
    const last = await getInnerPurchaseLastWaitingOrder({
      shopSkuIdList: goods.map(({shopSkuId}) => shopSkuId),
      diseases_codes: [],
      diseases_names: [],
      id_no: patient.certificateNumber,
    })
    if (!(await isStillShown())) return
    const demand = last?.purchaseOrder
    const standing = standingOf(demand, goods, patient)
    const isReplaced = standing === 'waitsForDoctor' && String(demand?.id) === String(unansweredId)
    if (!demand || !standing || isReplaced) return consult(asked)

    // The prescription may be for another quantity than the buyer has asked for now.
    const names = (demand.purchaseOrderLineList ?? []).flatMap(({lineBaseData, purchaseQty}) => {
      const name = lineBaseData?.shopSku?.skuName
      return name ? `${name} x${purchaseQty}` : []
    })
    const isReady = standing === 'ready'
    showConfirmDialog(
      undefined,
      t(`consultation.last.${standing}`, {names: names.join(t('common.separator'))}),
      // `push` keeps this form. `navigate` would close it if the list is already open below.
      () => (isReady ? void openDemandCheckout(demand) : NavigationService.push('PrescriptionList')),
      {
        okText: t(isReady ? 'consultation.last.buy' : 'consultation.last.look'),
        cancelText: t('consultation.again'),
        onCancel: () => void consult(), // The patient's record may have changed since the question.
      },
    )
  }

  const [submit, isAsking, isStillShown] = useSendOnce(async () => {
    const asked = await prepare()
    if (asked) await ask(asked)
  })
  return {submit, isBusy: isAsking || isConsulting, isResting}
}

export function describePatient({guardianName, guardianCertificateNumber, ...patient}: Patient): PatientRecord {
  const {mobile, name, certificateNumber, gender, patientNo} = patient
  const {liver_function, renal_function, allergy, special, pre_medical, family_medical} = patient
  return {
    mobile,
    name,
    id_no: certificateNumber,
    // After a correction of the number, the record may still hold the old gender.
    gender: getGender(certificateNumber, 1, 2) ?? gender,
    liver_function,
    renal_function,
    allergy,
    special,
    pre_medical,
    family_medical,
    patientNo,
    diseases_names: [],
    diseases_codes: [],
    // The record of somebody who has come of age, or whose number was corrected, may still hold a guardian.
    ...(isUnderEighteen(certificateNumber) && {guardianName, guardianCertificateNumber}),
  }
}
