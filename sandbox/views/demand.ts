import type {PrescriptionDemand} from '@/api/item/purchase'
import {formatDate} from '@/utils/date'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Demand} from '../records/pharmacy'
import {statusOfDemand} from '../trade/demands'
import {goodsOf} from '../trade/goods'
import {codeOf} from '../trade/ids'
import {boughtSku} from './order-line'

const HOW_TO_TAKE = {usagem: '口服', consume: '1', doseUnit: '片', frequency: '每日1次'}

export function demandView(data: Data, demand: Demand): PrescriptionDemand {
  const {id, at, patient, lines, prescribedAt, diagnosis, isFromElsewhere, refusal} = demand
  const {shop} = goodsOf(data, lines[0].shopSkuId)
  const code = codeOf(id, at)
  return {
    id,
    purchaseOrderCode: `XQ${code}`,
    status: statusOfDemand(data, demand),
    saleChannelCode: isFromElsewhere ? 'SZYYB' : 'APP',
    rejectionReason: refusal,
    openTime: prescribedAt,
    prescriptionRequest: prescribedAt
      ? {jlCode: `CF${code}`, departName: '全科', diagnose: diagnosis, doctorName: '顾明远'}
      : undefined,
    baseData: {
      preScImageListByObs: prescribedAt ? [sheetOf(data, demand)] : [],
      shop: {id: shop.id, shopType: shop.shopType},
      patientInfo: patient,
    },
    purchaseOrderLineList: lines.map(({id: lineId, shopSkuId, quantity}) => {
      const sku = boughtSku(data, shopSkuId)
      const specification = goodsOf(data, shopSkuId).sku.specification
      return {
        id: lineId,
        shopSkuId,
        purchaseQty: quantity,
        lineBaseData: {shopSku: {...sku, shopItem: {...sku.shopItem, specification}}, ...HOW_TO_TAKE},
      }
    }),
  }
}

/** The prescription as the doctor has signed it. */
function sheetOf(data: Data, {patient, lines, diagnosis = '', prescribedAt}: Demand) {
  const medicines = lines.map(({shopSkuId, quantity}) => {
    const {product, sku} = goodsOf(data, shopSkuId)
    return `${product.name} ${sku.specification} ${quantity}盒`
  })
  return picture.leaflet({
    title: '处方笺',
    rows: [
      ['患者', patient.name ?? ''],
      ['临床诊断', diagnosis],
      ['处方', medicines.join('；')],
      ['用法', '口服，一次1片，每日1次'],
      ['医师', '顾明远'],
      ['日期', formatDate(prescribedAt, 'day')],
    ],
  })
}
