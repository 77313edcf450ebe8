/*
 * Supplies the sample data of the desk: carriers, reasons, lots, another buyer's orders and paper
 * prescriptions. Most of it is plain data or worked out from the arguments, but `addDeskOrders`
 * changes the `data` it receives. It places the rows as orders first, then looks some of them up
 * by id to write the buyer's demands. The buyer must already be in `data.users` by then.
 */
import type {Reason} from '@/api/order-management/orders'
import {getAge, getGender} from '@/utils/identity-card'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {PaperPrescription} from '../records/pharmacy'
import {DAY, HOUR, MINUTE} from '../time'
import {placeSamples, type Sample} from './orders'
import {pictured} from './pages/parts'
import {patient} from './pharmacy'

/** If the store's rules choose the carrier, they take the first one. */
export const carriers = [
  {id: 81, type: 'EXPRESS', name: '松果速运', accounts: ['松果速运月结', '松果速运到付']},
  {id: 82, type: 'EXPRESS', name: '银杏快递', accounts: ['银杏快递门店账号']},
  {id: 83, type: 'FLASH', name: '松果骑手', accounts: ['松果骑手企业账号', '松果骑手门店账号']},
  {id: 84, type: 'FLASH', name: '飞燕同城', accounts: ['飞燕同城企业账号']},
].map(({id, type, name, accounts}) => ({
  id,
  type,
  entity: {id: id + 8000, entityName: name},
  accounts: accounts.map((accountName, index) => ({id: id * 10 + index, accountName})),
}))

/**
 * Ids count up from `firstId`, and the code repeats them: the first list runs from 11 with R11 to
 * 14 with R14. A text inserted in the middle shifts the ids after it.
 */
const reasonsOf = (firstId: number, texts: string[]): Reason[] =>
  texts.map((reason, index) => ({id: firstId + index, reason, reasonCode: `R${firstId + index}`}))

/**
 * The lists start ten apart, so their ids stay distinct as long as none has more than ten texts.
 */
export const reasons: Record<string, Reason[] | undefined> = {
  CANCEL_FULFILMENT: reasonsOf(11, ['商品缺货', '顾客要求取消', '地址无法配送', '商品临近效期']),
  REJECT_AUDIT: reasonsOf(21, ['商品已拆封使用', '超过售后期限', '药品离柜不退换', '与顾客协商一致']),
  REJECT_QC: reasonsOf(31, ['退回商品与订单不符', '包装破损影响销售', '商品有使用痕迹']),
}

/**
 * Derives three lots from the digits of the code, so the same code gives the same lots each time
 * and nothing needs to be stored.
 */
export const lotsOf = (posCode: string | null | undefined) => {
  // SG1012 gives 1012. A missing code, or one without digits, becomes NaN or 0, and both fall back
  // to 1.
  const seed = Number(posCode?.replace(/\D/g, '')) || 1
  // Seed 1012 gives the lots 202605A4, 202606A5 and 202507A6, with 12, 24 and 36 pieces. The two
  // digits in the middle stay between 01 and 11, since the remainder is at most 8.
  return [0, 1, 2].map((index) => ({
    id: seed * 10 + index,
    lotId: `${2026 - (index > 1 ? 1 : 0)}${String((seed % 9) + 1 + index).padStart(2, '0')}A${(seed % 7) + index}`,
    lotCount: 12 * (index + 1),
  }))
}

const pickUp: Sample['request'] = {fulfillmentType: 'SITE_PICK_UP'}
/**
 * These show product 1202 because the claim that uses them is for shop SKU 112021, the first pack
 * of that product in shop 301. Change both together.
 */
const dents = ['正面', '侧面', '底部', '快递袋'].map((size) => picture.product({...pictured(1202), size}))
const elsewhere = {channel: {code: 'ELEM', name: '附近买药'}}

/**
 * Orders of another buyer, with at least one in every tab of the desk. The order in row n has the id 740000 + 100 n.
 * New rows go to the end.
 */
// oxfmt-ignore
const rows: Sample[] = [
  {buys: [[108011]], ago: 25 * MINUTE, stage: 'PENDING_PICK', request: pickUp},
  {buys: [[101011, 2], [103011]], ago: 18 * MINUTE, stage: 'PENDING_PICK', request: pickUp},
  {buys: [[105011]], ago: 2 * HOUR, stage: 'PENDING_SELF_DELIVER', request: pickUp},
  {buys: [[104011]], ago: 3 * DAY, stage: 'COMPLETE', request: pickUp,
    claims: [{type: 'SALE_RETURN', stage: 'WAITING_FOR_AUDIT_BY_SELLER', reason: 'DO_NOT_WANT', text: '买重了，还没有拆封。'}]},
  {buys: [[108041]], ago: 12 * MINUTE, stage: 'PENDING_RECEIVE_ORDER'},
  {buys: [[114011], [113011]], ago: 16 * MINUTE, stage: 'PICKING', more: {remark: '请放一张购物清单'}},
  {buys: [[102011, 2]], ago: 20 * MINUTE, stage: 'PENDING_CARRIER_ACCEPT', more: elsewhere},
  {buys: [[105021]], ago: 28 * MINUTE, stage: 'PENDING_CARRIER_PICK'},
  {buys: [[103011, 3]], ago: 35 * MINUTE, stage: 'CARRIER_DELIVERING', more: {trouble: 'urged'}},
  {buys: [[107011]], ago: 50 * MINUTE, stage: 'PENDING_CARRIER_ACCEPT', more: {trouble: 'stuck'}},
  {buys: [[112021]], ago: 2 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_REFUND', stage: 'WAITING_FOR_AUDIT_BY_SELLER', reason: 'COMMODITY_DAMAGED', text: '外盒压坏了。', pictures: dents}]},
  {buys: [[308011]], ago: 3 * HOUR, stage: 'UN_DELIVERY'},
  {buys: [[305011], [306021]], ago: 5 * HOUR, stage: 'UN_DELIVERY'},
  {buys: [[301011, 2]], ago: 8 * HOUR, stage: 'UN_DELIVERY', more: {carrier: {name: '松果速运', code: 'SG7500741400'}}},
  {buys: [[303011]], ago: 2 * DAY, stage: 'UN_RECEIVED'},
  {buys: [[309011]], ago: 2 * DAY, stage: 'UN_RECEIVED', more: {trouble: 'stuck'}},
]

const BUYER = 90003

export function addDeskOrders(data: Data, now: number) {
  // This must come first, since the lines below read the new orders from `data`.
  placeSamples(data, rows, {buyerId: BUYER, firstId: 740_000}, now)
  // Rows 1, 5 and 12 buy products 801 and 804, which are listed under high blood pressure and so
  // fit the diagnosis below. A row inserted above them would make these ids point to other orders.
  const prescribed = [740_100, 740_500, 741_200].map((id) => data.orders[id])
  // The assignment replaces any demands the buyer had. Each demand takes its lines from the order
  // and is dated an hour before the order's first step, so that the prescription precedes the
  // purchase. The spread of `patient()` comes first, so that the name, the number and the phone
  // after it win.
  data.users[BUYER].demands = prescribed.map(({id, lines, steps}, index) => ({
    id: 53_001 + index,
    status: 'WAITING_ORDER',
    at: steps[0].at - HOUR,
    prescribedAt: steps[0].at - HOUR,
    diagnosis: '原发性高血压',
    patient: {...patient(), name: '宋知夏', id_no: '310104198508172466', mobile: data.users[BUYER].profile.mobile},
    lines: lines.map((line) => ({id: line.id, shopSkuId: line.shopSkuId, quantity: line.quantity})),
    orderId: id,
  }))
}

/**
 * Age and sex are read from the certificate number, so they can't contradict it. The age is the
 * one at `now`, and any result of `getGender` other than true counts as not a man.
 */
const patientOf = (name: string, certificateNumber: string, now: number) => ({
  name,
  certificateNumber,
  age: Number(getAge(certificateNumber, now)),
  isMan: getGender(certificateNumber, true, false) === true,
})

/**
 * The medicine is plain text without a SKU id, so nothing here links it to an item of the shop.
 */
export const paperPrescriptions = (now: number): PaperPrescription[] => [
  {
    id: 54_001,
    shopId: 301,
    at: now - 40 * MINUTE,
    patient: patientOf('江予白', '310101196803124518', now),
    hospital: '滨江社区医院',
    doctor: '许南星',
    diagnosis: '原发性高血压',
    medicine: '苯磺酸氨氯地平片 5mg×28片 × 2盒',
  },
  {
    id: 54_002,
    shopId: 301,
    at: now - 3 * HOUR,
    patient: patientOf('沈秋棠', '310104197511062327', now),
    hospital: '梧桐里中心医院',
    doctor: '顾清和',
    diagnosis: '高脂血症',
    medicine: '阿托伐他汀钙片 20mg×28片 × 1盒',
  },
]
