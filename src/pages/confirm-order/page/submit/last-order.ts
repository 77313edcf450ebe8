import {isUnanswered, RequestError} from '@/api/request'
import {orderNameOf} from '@/components/order/order-name'
import {takeOff} from '@/components/product/purchase-list'
import type {GoodsLine} from '@/components/product/purchase-list/stored-list'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {tellFailure} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {readStoredJson} from '@/utils/stored-json'
import {endSearch, findOpenOrders} from './find-created'

interface SentOrder {
  contractId: number | undefined
  /** The goods that leave the store's cart once the order is known to exist. */
  lines: readonly GoodsLine[]
}

const KEY = 'unansweredOrders'

/**
 * The orders that nobody has answered yet, by shopper: staff also order for customers. The phone keeps them, because it
 * may end the app before the answer comes. Then the goods are still in the store's cart, and would be ordered twice.
 */
const readAll = () => readStoredJson<Record<string, SentOrder | undefined>>(KEY, {})

const write = async (shopperId: number | undefined, order?: SentOrder) =>
  storage.set(KEY, JSON.stringify({...(await readAll()), [`${shopperId}`]: order}))

export const rememberOrder = (shopperId: number | undefined, {contractId, lines}: SentOrder) =>
  write(shopperId, {
    contractId,
    lines: lines.map(({shop, skuShopRelation}) => ({
      shop: {id: shop?.id},
      skuShopRelation: {id: skuShopRelation?.id},
    })),
  })

/** Called after any answer to the order. A later order, which has taken its place, stays. */
export async function forgetOrder(shopperId: number | undefined, contractId: number | undefined) {
  const last = (await readAll())[`${shopperId}`]
  if (last?.contractId === contractId) await write(shopperId)
}

interface Buyer {
  shopperId: number | undefined
  isStillShown: () => Promise<boolean>
}

/**
 * Finds out what has become of the shopper's last order if that was never answered. If it exists, this leads the buyer
 * to it. Resolves to whether the new order can be sent, and rejects if nobody answers.
 */
export async function isLastOrderSettled({shopperId, isStillShown}: Buyer, contractId: number | undefined) {
  const last = (await readAll())[`${shopperId}`]
  if (!last || last.contractId === contractId) return true
  const orders = await findOpenOrders(last.contractId, {failsOnPage: true}).catch((error: unknown) => {
    if (isRefusal(error) && error.status! < 500) return [] // The backend doesn't know the order.
    tellFailure(error)
    throw error
  })
  if (!(await isStillShown())) {
    Toast.info(t('trade.preorder.late.refused'))
    return false
  }
  const [order] = orders
  if (!order) return true

  endSearch(last.contractId)
  void forgetOrder(shopperId, last.contractId)
  if (shopperId) takeOff(shopperId, last.lines).catch(console.error)
  const isToOpen = await askYesNo(t('trade.preorder.last.title'), t('trade.preorder.last.text'), {
    about: orderNameOf({tradeOrderLineList: orders.flatMap(({tradeOrderLineList}) => tradeOrderLineList ?? [])}),
    okText: t('trade.payResult.lookOrder'),
    cancelText: t('common.modal.closeBtn'),
  })
  if (isToOpen) NavigationService.push('OrderDetail', {orderId: order.id})
  return false
}

/** Whether the backend has answered with a refusal. A missing login is none, as it tells nothing about the order. */
export const isRefusal = (error: unknown): error is RequestError =>
  error instanceof RequestError && !isUnanswered(error) && error.status !== 401
