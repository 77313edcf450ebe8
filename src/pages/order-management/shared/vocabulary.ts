/*
 * Holds the fixed vocabulary of the desk: its order types, its tabs, and the colours and labels
 * for codes of the backend. `ORDER_TABS` ties each order type to its sub-tabs and to the counts
 * that belong to it. Other modules compare the same codes, as `kindOf` does with REVERSE and
 * `findOrder` with WAIT_REVIEW, so a key can't be changed here alone.
 */
import type {CountMap, OmsTabCounts} from '@/api/order-management/orders'
import type {MessageId} from '@/locales/zh-cn'

/** How an order leaves the store. `offline` stands for prescriptions on paper, which come from elsewhere. */
export const ORDER_TYPE = {pickUp: 'PICK_UP', flash: 'FLASH', express: 'EXPRESS', offline: 'OFFLINE'} as const

export type OrderType = (typeof ORDER_TYPE)[keyof typeof ORDER_TYPE]

interface SubTab {
  key: string
  title: MessageId
  /** Only some stores check their goods. The count tells whether this tab shows. */
  check?: true
}

interface OrderTab {
  key: OrderType
  title: MessageId
  /**
   * The field of `OmsTabCounts` with the numbers for this type, such as `pickUpNumMap` for
   * pick-up.
   */
  counts: keyof OmsTabCounts
  /**
   * Missing for prescriptions on paper, which aren't divided any further.
   */
  children?: SubTab[]
}

/**
 * These four are shared: the lists below hold the same objects, so a change here reaches every
 * order type that uses them.
 */
const review: SubTab = {key: 'WAIT_REVIEW', title: 'trade.order.management.reverse1', check: true}
const reverse: SubTab = {key: 'REVERSE', title: 'trade.order.management.reverse'}
const failed: SubTab = {key: 'DELIVERY_ERROR', title: 'trade.order.management.deliveryError'}
const audit: SubTab = {key: 'WAIT_AUDIT', title: 'trade.order.management.waitAudit'}

export const ORDER_TABS: OrderTab[] = [
  {
    key: ORDER_TYPE.pickUp,
    title: 'trade.order.management.takeTheir',
    counts: 'pickUpNumMap',
    children: [audit, {key: 'WAIT_PICK_UP', title: 'trade.order.management.waitPickUp'}, review, reverse],
  },
  {
    key: ORDER_TYPE.flash,
    title: 'trade.order.management.flash',
    counts: 'flashNumMap',
    children: [
      audit,
      {key: 'WAIT_DELIVERY', title: 'trade.order.management.waitDelivery'},
      {key: 'WAIT_NOTICE', title: 'trade.order.management.waitNotice'},
      review,
      {key: 'WAITING', title: 'trade.order.management.waiting'},
      {key: 'OUTBOUND', title: 'trade.order.management.outbound'},
      failed,
      {key: 'URGE', title: 'trade.order.management.urge'},
      reverse,
    ],
  },
  {
    key: ORDER_TYPE.express,
    title: 'trade.order.management.express',
    counts: 'expressNumMap',
    children: [
      audit,
      {key: 'WAIT_DELIVERY', title: 'trade.order.management.expressWaitDelivery'},
      {key: 'WAITING', title: 'trade.order.management.waitDeliver'},
      {key: 'SEND_DELIVERY', title: 'trade.order.management.sendDeliver'},
      review,
      failed,
      reverse,
    ],
  },
  {key: ORDER_TYPE.offline, title: 'trade.order.management.offLinePrescription', counts: 'offlineNumMap'},
]

/**
 * Shows two digits at most: 99 stays "99", while 100 has three characters and becomes "99+". Zero
 * or a missing count gives an empty text, not "0".
 */
export function formatCount(count: CountMap[string]) {
  const text = count ? String(count) : ''
  return text.length > 2 ? '99+' : text
}

const [red, blue, purple, yellow, green] = ['#FF3C3C', '#3CACFF', '#403CFF', '#FEC22B', '#2EB6AA']

/** The colour of the bar before a channel's name. */
export const CHANNEL_TYPE: Record<string, string | undefined> = {
  JD_HEALTH: red,
  ELEM: blue,
  CORVIDAL_BBC: purple,
  MEITUANYIYAO: yellow,
  KD100: purple,
  JDDJ: red,
  TAOBAO: yellow,
  OFFLINE: green,
}

/**
 * The `undefined` makes callers deal with a code that has no label here.
 */
type Labels = Record<string, MessageId | undefined>

export const CERTIFICATE_TYPES: Labels = {
  ID_CARD: 'orderManagement.certificate.idCard',
  PASSPORT: 'orderManagement.certificate.passport',
  OTHER: 'orderManagement.certificate.other',
}

export const GENDER_TYPES: Labels = {
  MAN: 'user.userInfo.man',
  FEMALE: 'user.userInfo.woman',
  NONE: 'orderManagement.gender.unknown',
}

/**
 * Unlike the maps above, this one keeps its exact keys: `satisfies` checks the shape without
 * widening the type. So a misspelt refund type fails to compile instead of giving undefined.
 */
export const REFUND_TYPES = {
  ONLY_REFUND_NOT_SHIP: 'orderManagement.refund.beforeShipping',
  ONLY_REFUND_SHIPPED: 'orderManagement.refund.afterShipping',
  RETURN: 'trade.afterSales.returnRefund',
} as const satisfies Labels
