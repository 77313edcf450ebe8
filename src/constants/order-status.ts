/*
 * Pairs the statuses of an order with pictures, in a list that is read from the top. A status that
 * no entry lists has no picture.
 */
import type {ImageRequireSource} from 'react-native'

/**
 * Takes the result of `require` and not a path, because Metro finds images while bundling and
 * needs a literal path in each call.
 */
const picture = (path: ImageRequireSource) => ({path, size: {width: 320, height: 320}})

/**
 * Two entries spread this picture, UN_RECEIVED and the last one. Each keeps a status list of its
 * own.
 */
const shipped = picture(require('@/images/order/shipped.png'))

/** The first entry that lists the status counts. One status is a number. */
export const ORDER_STATUS_ICONS: ({status: (string | number)[]} & ReturnType<typeof picture>)[] = [
  {status: ['PENDING_PAY'], ...picture(require('@/images/order/not-paid.png'))},
  {status: ['UN_DELIVERY', 600], ...picture(require('@/images/order/paid.png'))},
  {status: ['PARTIAL_DELIVERY', 'DELIVERING'], ...picture(require('@/images/order/part-shipped.png'))},
  {status: ['UN_RECEIVED'], ...shipped},
  {
    status: ['PENDING_RECEIVE_ORDER', 'PENDING_DELIVER', 'PENDING_PICK', 'PICKING'],
    ...picture(require('@/images/order/warehouse.png')),
  },
  {status: ['COMPLETE'], ...picture(require('@/images/order/confirmed.png'))},
  {status: ['PARTIAL_RECEIVED'], ...picture(require('@/images/order/part-confirmed.png'))},
  {status: ['CLOSED'], ...picture(require('@/images/order/cancelled.png'))},
  {status: ['PENDING_USE', 'PENDING_SELF_DELIVER'], ...shipped},
]
