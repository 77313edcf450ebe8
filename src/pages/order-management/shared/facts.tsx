/*
 * Turns orders, parcels, after-sales and prescriptions into lists of labelled values, and draws
 * such a list as rows. The builders only pick and word the values. They return plain arrays, so a
 * caller can join several lists before it hands them to the component. Codes and times pass
 * through two small helpers that give nothing for a missing value, which leaves the "-" to the
 * row. The address is built in one place, because it is both shown and compared.
 */
import type {OmsAfterSale, OmsParcel, OmsPaper, SaleOrder} from '@/api/order-management/orders'
import {InfoRow} from '@/components/common/info-row'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {timeInChina} from '@/utils/clock'
import {formatDate} from '@/utils/date'
import type {DeskRecord} from './search-desk'
import {CERTIFICATE_TYPES, GENDER_TYPES, REFUND_TYPES} from './vocabulary'

/** A label and its value. A missing value shows as "-". */
export type Fact = [label: MessageId, value: string | number | null | undefined]

/**
 * The label is also the React key, so a joined list must not hold the same label twice. The key
 * facts of an order and its full facts, for example, both contain the order code.
 */
export const Facts = ({facts}: {facts: Fact[]}) =>
  facts.map(([label, value]) => <InfoRow key={label} label={t(label)} value={value} placeholder="-" />)

/**
 * A time of 0 counts as missing too, and shows as "-" instead of a date in 1970.
 */
const timeOf = (time: number | null | undefined) => (time ? formatDate(time) : null)

/**
 * A code that the table doesn't hold gives undefined, so staff see "-" and not the raw code.
 */
function nameOf(labels: Record<string, MessageId | undefined>, code: string | null | undefined) {
  const label = labels[code ?? '']
  return label && t(label)
}

/** The number and the buyer, by which staff know a record. */
export function keyFactsOf(record: DeskRecord): Fact[] {
  if (record.kind === 'paper') {
    return [
      ['orderManagement.prescription.omsCode', record.prescriptionOMSCode],
      ['orderManagement.prescription.patient', record.patientName],
    ]
  }
  // Prescriptions have returned above, so only after-sales, orders and parcels get here. An
  // after-sale has its buyer in the order it was raised for, which may be missing.
  const isClaim = record.kind === 'after-sale'
  return [
    isClaim
      ? ['orderManagement.reverse.code', record.code]
      : ['orderManagement.order.code', record.fulfilmentOrderCode],
    ['orderManagement.order.buyer', (isClaim ? record.initiateSaleOrder : record)?.buyerName],
  ]
}

/**
 * The hand-over page compares this fact to find out whether the address has changed. Whatever is
 * added here can therefore hold a hand-over up.
 */
const addressFact = ({buyerDistrictList, buyerDetailAddress}: SaleOrder): Fact => [
  'orderManagement.order.address',
  `${buyerDistrictList ?? ''}${buyerDetailAddress ?? ''}`,
]

/** Where the goods of an order or a parcel go. */
export const destinationOf = (record: DeskRecord) =>
  record.kind === 'order' || record.kind === 'parcel' ? [addressFact(record)] : []

/** The desk shows these only until the parcel is sent. Afterwards its tracking tells them. */
export const parcelFacts = ({expressOrderCode, carrierName}: OmsParcel): Fact[] => [
  ['orderManagement.order.waybill', expressOrderCode],
  ['orderManagement.order.carrier', carrierName],
]

export const claimFacts = ({code, platformReverseOrderCode, applyType, applyReason}: OmsAfterSale): Fact[] => [
  ['orderManagement.reverse.code', code],
  ['orderManagement.reverse.platformCode', platformReverseOrderCode],
  ['trade.order.aftersaleType', nameOf(REFUND_TYPES, applyType)],
  ['trade.asApply.afterSaleReasons', applyReason],
]

/**
 * Shared by the order's own facts and those of an after-sale's order, so a new row appears in
 * both.
 */
const saleFacts = (order: SaleOrder): Fact[] => [
  ['orderManagement.order.code', order.fulfilmentOrderCode],
  ['orderManagement.order.platformCode', order.platformOrderCode],
  ['orderManagement.order.buyer', order.buyerName],
  ['orderManagement.order.phone', order.buyerPhone],
  ['orderManagement.order.privatePhone', order.buyerEncryptPhone],
  addressFact(order),
  ['trade.order.buyerMessage', order.remark],
]

export const orderFacts = (order: SaleOrder): Fact[] => [
  ...saleFacts(order),
  ['orderManagement.order.time', timeOf(order.createdTradeOrderTime)],
  ['orderManagement.order.appointment', order.appointmentTime ? timeInChina(order.appointmentTime) : null],
]

/** The order that an after-sale belongs to, and when the buyer has asked for the after-sale. */
export const claimedOrderFacts = ({initiateSaleOrder, relationPlatformOrder, ...claim}: OmsAfterSale): Fact[] => [
  ...saleFacts({...claim, ...initiateSaleOrder, platformOrderCode: relationPlatformOrder}),
  ['trade.afterSales.applyTime', timeOf(claim.createdAt)],
]

export const prescriptionFacts = (paper: OmsPaper): Fact[] => [
  ['orderManagement.prescription.omsCode', paper.prescriptionOMSCode],
  ['orderManagement.prescription.code', paper.prescriptionCode],
  ['orderManagement.prescription.channel', paper.channelBO?.channelName],
  ['orderManagement.prescription.patient', paper.patientName],
  ['orderManagement.prescription.certificateType', nameOf(CERTIFICATE_TYPES, paper.patientCardTypeDict)],
  ['orderManagement.prescription.certificate', paper.patientCardCode],
  ['needRegister.age', paper.patientAge],
  ['needRegister.sex', nameOf(GENDER_TYPES, paper.gender)],
  ['orderManagement.prescription.hospital', paper.hospitalName],
  ['orderManagement.prescription.doctor', paper.doctorName],
  ['orderManagement.order.time', timeOf(paper.createdAt)],
]
