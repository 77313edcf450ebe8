import {isEqual, sumBy} from 'es-toolkit'
import type {Inquiry} from '@/api/item/purchase'
import type {CalculationRequest} from '@/api/trade/checkout'
import {isSameIdNumber, lacksGuardian} from '@/utils/identity-card'
import {needsPrescription} from '@/utils/medicine'
import type {Data} from '../records'
import {LETTER_TYPE} from '../records/letters'
import type {Demand} from '../records/pharmacy'
import type {Contract, Order} from '../records/trade'
import type {User} from '../records/users'
import {indicationsOf} from '../sample/pharmacy'
import {byId, fail, LAST_SAMPLE_ID, newId} from '../service'
import {takeOutOfCart, type CartEntry} from './cart'
import {hasPrescription} from './desk'
import {goodsOf} from './goods'
import {sendLetter} from './letters'
import {ANSWERED_AFTER} from './review'

// A doctor prescribes a medicine, a pharmacist checks the prescription, and then the medicine can be bought once.

const isReceived = ({steps}: Order) => steps.at(-1)?.stage === 'COMPLETE'

/**
 * Each shop brings its medicines as an order of its own. The prescription is good again once all of these orders are
 * cancelled before they arrive.
 */
export function statusOfDemand(data: Data, {status, orderId}: Demand) {
  if (!orderId) return status
  const {closedAt, orderIds} = data.contracts[data.orders[orderId].contractId]
  const used = orderIds
    .map((id) => data.orders[id])
    .filter((order) => hasPrescription(data, order) && (!order.cancelledAt || isReceived(order)))
  if (closedAt || !used.length) return status
  return used.every(isReceived) ? 'DONE' : 'WAITING_WIPE'
}

const USUAL = 108011

/** Patients who ask for no particular medicine get one for their diseases, or else the usual one. */
function medicineFor(data: Data, diseases: readonly string[]) {
  const treats = ({id}: {id: number}) =>
    indicationsOf(goodsOf(data, id).product).some(({code}) => diseases.includes(code))
  return {shopSkuId: Object.values(data.shopSkus).find(treats)?.id ?? USUAL, purchaseQty: 1}
}

export function askDoctor(data: Data, user: User, {purchaseOrder, backUrl}: Inquiry, isInHouse: boolean, now: number) {
  const {purchaseOrderLineList, baseData} = purchaseOrder
  const {name, id_no, allergy, pre_medical, family_medical, ...patient} = baseData.patientInfo
  const asked = purchaseOrderLineList.length ? purchaseOrderLineList : [medicineFor(data, patient.diseases_codes ?? [])]
  if (!name || !id_no) fail('purchase.patient.missing', '请选择就诊人')
  if (lacksGuardian(id_no, patient, now)) fail('purchase.guardian.missing', '未满18岁的就诊人需要成年监护人')
  if (!allergy || !pre_medical || !family_medical) fail('purchase.patient.incomplete', '请补充健康信息')
  const goods = asked.map(({shopSkuId}) => goodsOf(data, shopSkuId))
  // The patient may ask for other goods too, if they are bought together with a prescription medicine.
  if (!goods.some(({product}) => needsPrescription(product.medicineType)))
    fail('purchase.no.prescription', '该商品无需处方，可直接购买')
  const demand: Demand = {
    id: newId(),
    status: 'WAITING_SYC',
    at: now,
    isInHouse,
    patient: {
      ...baseData.patientInfo,
      diseases_codes: [...(patient.diseases_codes ?? []), ...asked.flatMap((line) => diseasesOf(line).codes)],
      diseases_names: [...(patient.diseases_names ?? []), ...asked.flatMap((line) => diseasesOf(line).names)],
    },
    lines: asked.map(({shopSkuId, purchaseQty}) => ({id: newId(), shopSkuId, quantity: purchaseQty})),
    backUrl,
  }
  // The patient could buy the medicine twice if two doctors answered.
  const shopSkuIds = demand.lines.map(({shopSkuId}) => shopSkuId)
  for (const old of user.demands) {
    if (old.status === 'WAITING_SYC' && isDemandFor(old, id_no, shopSkuIds)) old.status = 'CLOSE'
  }
  user.demands.unshift(demand)
  return demand
}

export const isDemandFor = ({patient, lines}: Demand, idNumber: string, shopSkuIds: (number | string)[]) =>
  isSameIdNumber(patient.id_no, idNumber) &&
  isEqual(lines.map(({shopSkuId}) => Number(shopSkuId)).toSorted(), shopSkuIds.map(Number).toSorted())

type AskedLine = Partial<Inquiry['purchaseOrder']['purchaseOrderLineList'][0]>

const diseasesOf = ({lineBaseData}: AskedLine) => ({
  codes: lineBaseData?.diseases_codes ?? [],
  names: lineBaseData?.diseases_names ?? [],
})

/** After "doubt", the pharmacist refuses the prescription. */
export type DoctorsAnswer = 'prescribe' | 'doubt' | 'decline'

export function answerInquiry(demand: Demand, answer: DoctorsAnswer, now: number) {
  if (demand.status !== 'WAITING_SYC') return
  demand.status = answer === 'decline' ? 'CLOSE' : 'WAITING_AUDIT'
  if (answer === 'decline') return
  demand.prescribedAt = now
  demand.diagnosis = demand.patient.diseases_names?.join('、') || '原发性高血压'
  demand.isDoubtful = answer === 'doubt'
  demand.isUnderReview = true
}

export function reviewPrescriptions(data: Data, now: number) {
  for (const user of Object.values(data.users)) {
    for (const demand of user.demands) {
      const at = (demand.prescribedAt ?? 0) + ANSWERED_AFTER
      if (demand.status !== 'WAITING_AUDIT' || !demand.isUnderReview || now < at) continue
      demand.status = demand.isDoubtful ? 'AUDIT_REJECT' : 'WAITING_ORDER'
      if (demand.isDoubtful) demand.refusal = '处方用量超出说明书范围，请重新问诊'
      const letter = demand.isDoubtful
        ? {title: '处方审核未通过', text: demand.refusal ?? ''}
        : {title: '处方已通过审核', text: '可以购买处方中的药品了，请在处方有效期内下单。'}
      sendLetter(user, {...letter, targetUrl: '/buyer/prescription-list', at}, LETTER_TYPE.medicine)
    }
  }
}

/** The samples' open requests wait forever. */
export function answerNeeds(data: Data, now: number) {
  for (const {needs} of Object.values(data.users)) {
    for (const need of needs) {
      const at = need.at + ANSWERED_AFTER
      if (need.id <= LAST_SAMPLE_ID || need.reply || now < at) continue
      const [medicine] = need.medicineRegisterFrontTOList
      need.reply = {text: `已为您联系厂家，${medicine.medicineName}到货后会短信通知您。`, at}
    }
  }
}

const isReady = (data: Data, demand: Demand) =>
  ['WAITING_ORDER', 'PARTIAL_ADDED_CART'].includes(statusOfDemand(data, demand)) && !demand.isFromElsewhere

const demandsIn = (user: User, {shopAndPurchaseMap}: CalculationRequest) =>
  Object.values(shopAndPurchaseMap ?? {}).map((id) => byId(user.demands, id))

/**
 * Whether the prescriptions cover an order. Each is good for one order, in any shop, and for no more than was
 * prescribed.
 */
export function areCovered(data: Data, user: User, request: CalculationRequest, entries: CartEntry[]) {
  const demands = demandsIn(user, request)
  if (!demands.length) return true
  const prescribed = demands.flatMap(({lines}) =>
    lines.map((line) => ({...line, sku: goodsOf(data, line.shopSkuId).sku})),
  )
  return (
    demands.every((demand) => isReady(data, demand)) &&
    entries.every(({goods}) => {
      if (!needsPrescription(goods.product.medicineType)) return true
      const most = sumBy(prescribed, ({sku, quantity}) => (sku.id === goods.sku.id ? quantity : 0))
      return sumBy(entries, (entry) => (entry.goods.sku.id === goods.sku.id ? entry.quantity : 0)) <= most
    })
  )
}

/** The medicines are taken out of the cart by SKU, since such an order names no lines of the cart. */
export function spendDemands(data: Data, user: User, request: CalculationRequest, {orderIds}: Contract) {
  const ordered = orderIds.flatMap((id) => data.orders[id].lines)
  const skuOf = (shopSkuId: number) => goodsOf(data, shopSkuId).sku
  for (const demand of demandsIn(user, request)) {
    demand.orderId = orderIds.find((id) => hasPrescription(data, data.orders[id]))
    for (const {shopSkuId: id} of demand.lines) {
      const quantity = sumBy(ordered, (line) => (skuOf(line.shopSkuId) === skuOf(id) ? line.quantity : 0))
      takeOutOfCart(user, ({shopSkuId, rewardOf}) => shopSkuId === id && rewardOf === undefined, quantity)
    }
  }
}
