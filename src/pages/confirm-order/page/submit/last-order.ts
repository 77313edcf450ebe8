import {createStore} from 'zustand/vanilla'
import {forSamePerson} from '@/api/changes'
import {RequestError} from '@/api/request'
import {nameGoods} from '@/components/order/order-name'
import {takeOff} from '@/components/product/purchase-list'
import {findOrderedElsewhere} from '@/components/product/purchase-list/stored-list'
import type {GoodsLine} from '@/components/product/purchase-list/stored-list'
import {ORDER_SOURCE} from '@/constants/order'
import {Toast} from '@/kit/toast'
import {tellFailure} from '@/services/failures'
import {t} from '@/services/intl'
import {mayStillArrive, notesIn} from '@/services/late-requests'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import type {CheckoutParams} from '../params'
import {endSearch, findOrders, isOpen} from './find-created'

interface SentOrder {
  contractId: number | undefined
  /** The goods that leave the store's cart once the order is known to exist. */
  lines: readonly GoodsLine[]
  /** When it was sent. Undefined if it can't arrive any more. */
  sentAt?: number | undefined
}

/**
 * The orders that nobody has answered yet: one for the person, and one for each customer for whom they order. Without
 * these notes the same goods would be ordered twice, because they are still in the store's cart.
 */
const notes = notesIn<SentOrder>('unansweredOrders')

/** The contracts that were sent since the app has started. The browser's other tabs use the same notes. */
const sentHere = createStore(() => new Set<number | undefined>()).getState

/** The key doesn't contain the person's id, because the backend may not be able to say who they are after a start. */
const keyOf = (customerId: number | undefined) => String(customerId ?? 'own')

/** Does nothing if a later order has taken the note's place. */
async function replaceNote(key: string, contractId: number | undefined, note?: SentOrder) {
  if ((await notes.read(key))?.contractId === contractId) await notes.write(key, note)
}

/** Notes an order that is about to be sent. The `note` that it returns is for `sendNoted`. */
export async function noteOrder(customerId: number | undefined, {contractId, lines}: SentOrder) {
  const key = keyOf(customerId)
  const last = await notes.read(key)
  sentHere().add(contractId)
  /** A try of the same order, of which nobody knows whether it has arrived. */
  const earlier = last?.contractId === contractId ? last : undefined
  const order = {
    contractId,
    lines: lines.map(({shop, skuShopRelation}) => ({
      shop: {id: shop?.id},
      skuShopRelation: {id: skuShopRelation?.id},
    })),
    sentAt: earlier?.sentAt,
  }
  await notes.write(key, order)
  const replaceBy = (note?: SentOrder) => replaceNote(key, contractId, note)
  return {
    /** Without a time this try can't arrive any more, but an earlier one may. */
    note: (sentAt = order.sentAt) => replaceBy({...order, sentAt}),
    forget: () => replaceBy(),
    /** For a refusal, which tells only about this try. The note of an earlier one comes back. */
    forgetTry: () => replaceBy(earlier),
  }
}

interface Buyer {
  customerId: number | undefined
  shopperId: number | undefined
  isStillShown: () => Promise<boolean>
}

/**
 * Finds out what has become of the shopper's last order if that was never answered. If it exists, this leads the buyer
 * to it. Resolves to whether the new order can be sent, and rejects if nobody answers.
 */
export async function settleLastOrder(
  {customerId, shopperId, isStillShown}: Buyer,
  contractId: number | undefined,
): Promise<boolean> {
  const key = keyOf(customerId)
  const last = await notes.read(key)
  if (!last || last.contractId === contractId) return true
  const found = await findLast(last)
  const orders = found?.filter(isOpen)
  const note = await notes.read(key)
  const isAnswered = note?.contractId !== last.contractId
  if (!(await isStillShown())) {
    Toast.info(t('trade.preorder.late.refused'))
    return false
  }
  const isAwaited = !isAnswered && !found?.length && mayStillArrive(note?.sentAt) // A cancelled order has arrived.
  if (orders?.length === 0 && !isAwaited) return true
  // The order was still on its way, and its answer tells the buyer, unless another tab has sent it.
  if (isAnswered && sentHere().has(last.contractId)) return false
  if (!orders?.length) {
    return askYesNo(t('trade.preorder.last.unknown'), t('trade.preorder.last.check'), {
      okText: t('trade.preorder.last.anyway'),
    })
  }

  endSearch(last.contractId)
  if (shopperId) takeOff(shopperId, last.lines).catch(console.error)
  const isToOpen = await askYesNo(t('trade.preorder.last.title'), t('trade.preorder.last.text'), {
    about: nameGoods(orders.flatMap(({tradeOrderLineList}) => tradeOrderLineList ?? [])),
    okText: t('trade.payResult.lookOrder'),
    cancelText: t('common.modal.closeBtn'),
  })
  void replaceNote(key, last.contractId) // If the app ends before that, the buyer is told again.
  if (isToOpen) NavigationService.push('OrderDetail', {orderId: orders[0].id})
  return false
}

/**
 * The backend doesn't know a store's own cart. If another tab of the browser has ordered goods of this order from it, the
 * buyer decides whether to order them again.
 */
export async function settleStoreCart(
  {shopperId, isStillShown}: Buyer,
  {isFromCart, input}: CheckoutParams,
  lines: readonly GoodsLine[],
) {
  const isStoreCart = input.orderSource === ORDER_SOURCE.cart && !isFromCart
  if (!isStoreCart || !shopperId) return true
  const gone = await findOrderedElsewhere(shopperId, lines)
  if (!gone.length) return true
  if (!(await isStillShown())) return false
  const isWanted = await askYesNo(t('common.modal.tipTitle'), t('trade.preorder.last.check'), {
    okText: t('trade.preorder.last.anyway'),
  })
  if (isWanted) await takeOff(shopperId, gone) // Another try then doesn't ask again.
  return isWanted
}

/**
 * The orders of a contract. If the order is still being sent, this waits for its answer first. If the backend refuses to
 * tell or breaks down, this returns undefined, and the buyer decides whether to order again. Otherwise they could never
 * order again, because the backend may fail at each try.
 */
async function findLast({contractId}: SentOrder) {
  try {
    return await forSamePerson(findOrders(contractId, {failsOnPage: true, reads: 'orders'}))
  } catch (error) {
    if (hasAnswer(error)) return undefined
    tellFailure(error)
    throw error
  }
}

const NO_ANSWER = ['request.offline', 'request.timeout']

/** Whether the request was refused, or got a gateway's page. After a missing login the buyer can sign in and ask again. */
const hasAnswer = (error: unknown) =>
  error instanceof RequestError && error.status !== 401 && !NO_ANSWER.includes(error.code)
