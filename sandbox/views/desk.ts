/*
 * Shapes orders, claims, paper prescriptions and shipping details for the staff's desk. Orders and
 * claims both take the buyer's side from `saleView`, and the views of goods share `lineFacts`, so
 * a pack looks the same wherever it turns up. Which operations are offered and how many pieces are
 * left is decided in the trade modules; the code here reads those answers and the records without
 * changing them. Prices pass through `toYuan` on their way out.
 */
import {sumBy, uniq} from 'es-toolkit'
import type {LogisticsDetail, Sender} from '@/api/order-management/delivery'
import type {RefundLine, Thing} from '@/api/order-management/goods'
import type {OmsAfterSale, OmsOrder, OmsOrderLine, OmsParcel, OmsPaper} from '@/api/order-management/orders'
import {MEDICINE_TYPE} from '@/constants/item'
import {MALL_NAME} from '@/constants/names'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import {shareOut, toYuan} from '../money'
import type {Data} from '../records'
import type {PaperPrescription} from '../records/pharmacy'
import type {Shop} from '../records/shops'
import type {AfterSale, Order, OrderLine} from '../records/trade'
import {byId} from '../service'
import {quantityLeft, refundOfGoods} from '../trade/after-sales'
import {claimOperationsOf, deskTypeOf, hasPrescription, operationsOf, piecesOf} from '../trade/desk'
import {goodsOf} from '../trade/goods'
import {codeOf} from '../trade/ids'
import {claimableQuantity} from '../trade/vouchers'
import {paperSheet, prescriptionFor} from './demand'
import {pictureOf} from './front-item'
import {trackOf} from './parcel'

/** The desk knows an order that is sent as a parcel by another id than the order itself. */
const PARCEL = 1_000_000_000

/**
 * Order 1234 keeps its id when it isn't sent as a parcel, and becomes 1000001234 when it is.
 * `deskOrderView` uses the same test to choose its shape, so id and shape agree.
 */
export const deskIdOf = (order: Order) => (deskTypeOf(order) === 'EXPRESS' ? PARCEL + order.id : order.id)

/**
 * The remainder undoes `deskIdOf` without knowing the kind of order: 1234 and 1000001234 both give
 * 1234. This holds as long as order ids stay below `PARCEL`. Strings from a request are accepted
 * too; text that isn't a number gives NaN.
 */
export const orderIdOf = (id: unknown) => Number(id) % PARCEL

/**
 * A short number from 1 to 997 for people to read out. It repeats, as ids 1 and 998 both give 2,
 * so it can't serve as a key.
 */
const serialOf = ({id}: Order) => (id % 997) + 1

/**
 * The first code must keep the prefix that `saleView` puts before the order code, or staff
 * couldn't find an order by the code they see.
 */
export const searchCodesOf = (order: Order) => [`FO${order.code}`, order.code, String(serialOf(order))]

/**
 * Orders that name no channel count as the mall's own.
 */
const channelOf = ({channel}: Order) => ({
  id: 1,
  channelCode: channel?.code ?? 'CORVIDAL_BBC',
  channelName: channel?.name ?? MALL_NAME,
})

const HOSPITALS = {id: 2, channelCode: 'OFFLINE', channelName: '合作医院'}

/**
 * Shared by orders and claims. District names are made unique before they are joined, because in
 * cities such as Shanghai the province and the city have the same name. The appointment is read
 * with a fixed +08:00 offset, so the time zone of the machine has no influence: a slot from 09:00
 * is 01:00 UTC.
 */
function saleView(data: Data, order: Order) {
  const {address, code, timeSlot} = order
  // The empty default keeps the slicing below from failing for an account without a mobile number.
  const {nickname, mobile = ''} = data.users[order.userId].profile
  // The receiver's phone comes first, then the one left for pickup, then the account's. The masked
  // form keeps three digits in front and four at the end: 13800000000 becomes 138****0000.
  const phone = address?.receiverPhone ?? order.pickupPhone ?? mobile
  return {
    channel: channelOf(order),
    fulfilmentOrderCode: `FO${code}`,
    platformOrderCode: code,
    buyerName: address?.receiverName ?? nickname,
    buyerPhone: phone,
    buyerEncryptPhone: `${phone.slice(0, 3)}****${phone.slice(-4)}`,
    buyerDistrictList: uniq(address?.districtList?.map(({name}) => name) ?? []).join(''),
    buyerDetailAddress: address && inOneLine(address.poi, address.detail),
    remark: order.remark,
    createdTradeOrderTime: data.contracts[order.contractId].createdAt,
    appointmentTime: timeSlot && Date.parse(`${timeSlot.day}T${timeSlot.startTime}:00+08:00`),
  }
}

function lineFacts(data: Data, {shopSkuId}: OrderLine) {
  const goods = goodsOf(data, shopSkuId)
  const {product, sku} = goods
  return {
    image: pictureOf(goods),
    name: `${product.name} ${sku.specification}`,
    code: sku.generalCode,
    barcode: sku.barcode,
  }
}

/**
 * The quantity is passed in, not read from the line, because refunds may have lowered what is
 * still to be packed.
 */
function lineView(data: Data, line: OrderLine, dealQty: number): OmsOrderLine {
  const {image, name, code, barcode} = lineFacts(data, line)
  return {
    id: line.id,
    itemImage: image,
    itemName: name,
    skuOMSCode: code,
    material: {bizBarcode: barcode, thingCode: code},
    originPrice: {value: toYuan(line.unitPrice)},
    dealQty,
  }
}

/**
 * One function serves both kinds of desk order. They share most fields, but the lines go under a
 * different key for parcels, and parcels also carry codes and the carrier.
 */
export function deskOrderView(data: Data, order: Order): OmsOrder | OmsParcel {
  const lines = order.lines.flatMap((line) => {
    const left = quantityLeft(data, order, line)
    return left > 0 ? lineView(data, line, left) : [] // Refunded goods needn't be packed.
  })
  const isParcel = deskTypeOf(order) === 'EXPRESS'
  // The latest parcel counts. Before there is one, the carrier noted on the order fills in,
  // separately for code and name.
  const parcel = order.parcels.at(-1)
  return {
    ...saleView(data, order),
    id: deskIdOf(order),
    serialNumber: serialOf(order),
    operationList: operationsOf(data, order),
    isReviewed: !!order.isReviewed,
    shop: {id: order.shopId},
    prescriptionImage: hasPrescription(data, order) ? prescriptionFor(data, order) : undefined,
    ...(isParcel
      ? {
          allotOrderCode: `AO${order.code}`,
          allotOrderLineBOList: lines,
          expressOrderCode: parcel?.code ?? order.carrier?.code,
          carrierName: parcel?.carrier ?? order.carrier?.name,
          fulfilmentOrder: {id: order.id},
        }
      : {fulfilmentOrderLineBOList: lines}),
  }
}

/**
 * Both kinds of cancellation come before shipping and look alike to the desk. The `Record` type
 * makes the compiler ask for an entry when a new type is added.
 */
const APPLY_TYPES: Record<AfterSale['type'], string> = {
  SALE_CANCEL_AFTER_PAID: 'ONLY_REFUND_NOT_SHIP',
  SALE_CANCEL_BEFORE_SHIP: 'ONLY_REFUND_NOT_SHIP',
  SALE_REFUND: 'ONLY_REFUND_SHIPPED',
  SALE_RETURN: 'RETURN',
  SALE_EXCHANGE: 'EXCHANGE',
}

const REASONS: Record<string, string | undefined> = {
  DO_NOT_WANT: '不想要了',
  ADDRESS_ERROR: '地址填写错误',
  UNUSED_COUPON: '未使用优惠券',
  FORGOT_INVOICE: '忘记申请发票',
  OTHER: '其它',
  COMMODITY_DAMAGED: '货品破损',
  COMMODITY_QUALITY_PROBLEM: '商品质量问题',
  COMMODITY_ITEM_MISMATCH: '商品与描述不符',
  COMMODITY_DELIVERY_MISMATCH: '货品发错',
  COMMODITY_MISSING: '发错/漏发',
  TEMPERATURE_EXCEEDED_UPON_ARRIVAL: '到达温度超标',
  TEMPERATURE_EXCEEDED_DURING_TRANSPORTATION: '运输过程温度超标',
  DAMAGED_PACKAGING: '包装破损',
  UN_DELIVERY_REFUND: '未发货前退款',
}

/**
 * Code and free text are joined if both are there: OTHER with '盒子湿了' gives '其它：盒子湿了'. A code
 * missing from the table is left out and the text stands alone; with neither, the result is empty.
 */
const reasonOf = ({reason, text}: AfterSale) => [REASONS[reason ?? ''], text].filter(Boolean).join('：')

export function deskClaimView(data: Data, afterSale: AfterSale): OmsAfterSale {
  const order = data.orders[afterSale.orderId]
  // The shares are matched to the claim's lines by position further down, so both lists must keep
  // the order of `afterSale.lines`.
  const amounts = shareOut(
    refundOfGoods(afterSale), // The staff decide about the freight.
    afterSale.lines.map(({amount}) => amount),
  )
  // The claim shows the serial number of its order, which lets staff put the two together. The
  // creation time is that of the first step, so a claim needs at least one.
  return {
    id: afterSale.id,
    serialNumber: serialOf(order),
    operationList: claimOperationsOf(afterSale),
    code: `RO${afterSale.code}`,
    platformReverseOrderCode: afterSale.code,
    applyType: APPLY_TYPES[afterSale.type],
    applyReason: reasonOf(afterSale),
    reverseSKUImage: afterSale.pictures,
    initiateSaleOrder: saleView(data, order),
    relationPlatformOrder: order.code,
    createdAt: afterSale.steps[0].at,
    reverseApplyLines: afterSale.lines.map(({id, orderLineId, quantity}, index) => {
      // A claim line knows the order line by id alone; picture, name and code are looked up
      // through the order.
      const {image, name, code} = lineFacts(data, byId(order.lines, orderLineId))
      return {
        id,
        itemImage: image,
        itemName: name,
        itemPlatformCode: code,
        itemPosCode: code,
        applyRefundAmt: {value: toYuan(amounts[index])},
        applyReturnQty: quantity,
      }
    }),
  }
}

/**
 * The record is taken apart in the parameter list and put together again for `paperSheet`. A field
 * that is newly picked out here has to be handed back there, or the sheet lacks it. The serial
 * number is the last three digits of the id: 12345 gives 345.
 */
export function paperPrescriptionView({id, at, patient, hospital, doctor, ...paper}: PaperPrescription): OmsPaper {
  return {
    id,
    serialNumber: id % 1000,
    operationList: ['AUDIT_OFFLINE_PRESCRIPTION', 'CHECK_OFFLINE_PRESCRIPTION'],
    prescriptionOMSCode: paperCodeOf({id}),
    prescriptionCode: `CF${codeOf(id, at)}`,
    channel: HOSPITALS,
    channelBO: HOSPITALS,
    shop: {id: paper.shopId},
    patientName: patient.name,
    patientCardTypeDict: 'ID_CARD',
    patientCardCode: patient.certificateNumber,
    patientAge: patient.age,
    gender: patient.isMan ? 'MAN' : 'FEMALE',
    hospitalName: hospital,
    doctorName: doctor,
    createdAt: at,
    prescriptionImage: paperSheet({id, at, patient, hospital, doctor, ...paper}),
  }
}

/**
 * Asks for no more than the id, so the code can be built without the whole prescription at hand.
 */
export const paperCodeOf = ({id}: Pick<PaperPrescription, 'id'>) => `XC${id}`

/**
 * The quantity here is what can still be claimed, while `deskOrderView` shows what is left to
 * pack.
 */
export const refundLineView = (data: Data, order: Order, line: OrderLine): RefundLine => {
  const {image, name, code, barcode} = lineFacts(data, line)
  return {
    id: line.id,
    itemName: name,
    skuOMSCode: code,
    skuPlatformCode: code,
    material: {bizBarcode: barcode},
    originPrice: {value: toYuan(line.unitPrice)},
    dealQty: claimableQuantity(data, order, line),
    imageUrl: image,
  }
}

/** The trace codes of herbs follow no rule, so they aren't checked. */
export const thingsOf = (data: Data, order: Order): Thing[] =>
  piecesOf(data, order).map((line) => {
    const {image, name, code, barcode} = lineFacts(data, line)
    const {medicineType} = goodsOf(data, line.shopSkuId).product
    // Several order lines can hold the same pack, for example at different prices. Their remaining
    // pieces are added up, so lines with 2 and 1 left make one thing with a quantity of 3.
    const same = order.lines.filter(({shopSkuId}) => shopSkuId === line.shopSkuId)
    // Trace codes are asked for unless the product is no drug or the line is exempt.
    return {
      posCode: code,
      thingName: name,
      upc: barcode,
      price: toYuan(line.unitPrice),
      dealQty: sumBy(same, (one) => quantityLeft(data, order, one)),
      imageUrl: image,
      hasTraceCode: medicineType !== MEDICINE_TYPE.nonDrug && !line.needsNoTraceCodes,
      whiteList: medicineType === MEDICINE_TYPE.herbs,
    }
  })

/**
 * The name is cut to 20 characters, and the two parts of the address are joined without a
 * separator.
 */
export const senderView = ({name, mobile, address, detailAddress}: Shop): Sender => ({
  senderName: name.slice(0, 20),
  senderMobile: mobile,
  senderAddress: `${address}${detailAddress}`,
})

/**
 * Without a parcel the track is empty, though carrier and code may already be known from the
 * order. `toReversed` makes a copy, so the list from `trackOf` keeps its own order.
 */
export function parcelTrack(order: Order, now: number): LogisticsDetail {
  const parcel = order.parcels.at(-1)
  return {
    logisticTrackResponse: {
      channelKdLogisticTrack: {
        logisticName: parcel?.carrier ?? order.carrier?.name,
        waybillNumber: parcel?.code ?? order.carrier?.code,
        tracksList: parcel
          ? trackOf(parcel, now)
              .toReversed()
              .map(({context, at}) => ({acceptContext: context, acceptTime: at}))
          : [],
      },
    },
  }
}
