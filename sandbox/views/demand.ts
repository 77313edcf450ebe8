/*
 * Turns a request for a prescription into the app's view of it, and draws the prescription sheets.
 * The view, the sheets of an order and the single sheet share the same drawing and the same
 * numbering, so a number in the view matches the one on the picture. Prescriptions on paper are
 * drawn apart, from data that they carry themselves.
 */
import type {PrescriptionDemand, PrescriptionDemandLine} from '@/api/item/purchase'
import {timeInChina} from '@/utils/clock'
import {getAge, getGender} from '@/utils/identity-card'
import {needsPrescription} from '@/utils/medicine'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Product} from '../records/goods'
import type {Demand, PaperPrescription} from '../records/pharmacy'
import type {Order} from '../records/trade'
import {statusOfDemand} from '../trade/demands'
import {goodsOf} from '../trade/goods'
import {codeOf} from '../trade/ids'
import {boughtSku} from './order-line'

const [HOSPITAL, DEPARTMENT, DOCTOR] = ['松果互联网医院', '全科', '顾明远']

/**
 * The order of the tests matters: a product that needs no prescription gets only the general
 * advice, even if it is an eye drop. The other fields then stay undefined, and callers must cope
 * with that.
 */
function howToTake({name, medicineType}: Product): NonNullable<PrescriptionDemandLine['lineBaseData']> {
  if (!needsPrescription(medicineType)) return {frequency: '按说明书使用'}
  if (name.endsWith('滴眼液')) return {usagem: '滴眼', consume: '1', doseUnit: '滴', frequency: '每日3次'}
  return {usagem: '口服', consume: '1', doseUnit: '片', frequency: '每日1次'}
}

/**
 * Until a doctor has prescribed, the prescription is undefined and the list of sheets is empty.
 */
export function demandView(data: Data, demand: Demand): PrescriptionDemand {
  const {id, at, patient, lines, prescribedAt, diagnosis, isFromElsewhere, refusal} = demand
  // The shop is taken from the first line, so a demand needs at least one line.
  const {shop} = goodsOf(data, lines[0].shopSkuId)
  // One code serves the demand with the prefix XQ and the prescription with CF. The sheet works it
  // out from the same id and time.
  const code = codeOf(id, at)
  return {
    id,
    purchaseOrderCode: `XQ${code}`,
    status: statusOfDemand(data, demand),
    saleChannelCode: isFromElsewhere ? 'SZYYB' : 'APP',
    rejectionReason: refusal,
    openTime: prescribedAt,
    prescriptionRequest: prescribedAt
      ? {jlCode: `CF${code}`, departName: DEPARTMENT, diagnose: diagnosis, doctorName: DOCTOR}
      : undefined,
    baseData: {
      preScImageListByObs: prescribedAt ? [sheetOf(data, demand)] : [],
      shop: {id: shop.id, shopType: shop.shopType},
      patientInfo: patient,
    },
    purchaseOrderLineList: lines.map(({id: lineId, shopSkuId, quantity}) => {
      const sku = boughtSku(data, shopSkuId)
      const {product, sku: pack} = goodsOf(data, shopSkuId)
      // The specification goes into a copy, which leaves the SKU from boughtSku unchanged.
      const shopItem = {...sku.shopItem, specification: pack.specification}
      return {
        id: lineId,
        shopSkuId,
        purchaseQty: quantity,
        lineBaseData: {shopSku: {...sku, shopItem}, ...howToTake(product)},
      }
    }),
  }
}

/**
 * Looks through the demands of the buyer only. An order without any gives an empty list.
 */
export const prescriptionFor = (data: Data, {id, userId}: Order) =>
  data.users[userId].demands.filter(({orderId}) => orderId === id).map((demand) => sheetOf(data, demand))

/**
 * Can also draw a demand that isn't prescribed yet: the date falls back to the time of the request
 * and the diagnosis to an empty text.
 */
export function sheetOf(data: Data, {id, at, patient, lines, diagnosis = '', prescribedAt, isBehindService}: Demand) {
  // The picture is made in either case, because the link to the service carries it as a parameter.
  // There it must be encoded, or its special characters would break the query.
  const sheet = picture.prescription({
    hospital: HOSPITAL,
    number: `CF${codeOf(id, at)}`,
    date: timeInChina(prescribedAt ?? at).slice(0, 10),
    patient: patient.name ?? '',
    person: `${getGender(patient.id_no, '男', '女') ?? ''} ${getAge(patient.id_no, prescribedAt) ?? '-'}岁`,
    department: DEPARTMENT,
    diagnosis,
    medicines: lines.map(({shopSkuId, quantity}) => {
      const {product, sku} = goodsOf(data, shopSkuId)
      const {usagem, consume, doseUnit, frequency} = howToTake(product)
      // Without an amount there is no dose, and the filter below drops it. Three parts join to
      // 口服，1片/次，每日1次, while general advice stands alone without stray commas.
      const dose = consume && `${consume}${doseUnit}/次`
      return {
        name: `${product.name} ${sku.specification} × ${quantity}盒`,
        usage: `用法：${[usagem, dose, frequency].filter(Boolean).join('，')}`,
      }
    }),
    doctor: DOCTOR,
  })
  // The hospital's service gives this picture only to the backend. The app gets it by `GET /api/image/getImageBase64`.
  return isBehindService ? `/sandbox/hospital/getInfo.jpg?id=${id}&url=${encodeURIComponent(sheet)}` : sheet
}

/**
 * Sex and age come straight from the record here, not from an identity number. There is exactly
 * one medicine, with a fixed department and usage.
 */
export const paperSheet = ({id, at, patient, hospital, doctor, diagnosis, medicine}: PaperPrescription) =>
  picture.prescription({
    hospital,
    number: `CF${codeOf(id, at)}`,
    date: timeInChina(at).slice(0, 10),
    patient: patient.name,
    person: `${patient.isMan ? '男' : '女'} ${patient.age}岁`,
    department: '内科',
    diagnosis,
    medicines: [{name: medicine, usage: '用法：口服，1片/次，每日1次'}],
    doctor,
  })
