import {forSamePerson} from '@/api/changes'
import {RequestError} from '@/api/request'
import {nameGoods} from '@/components/order/order-name'
import {takeOff} from '@/components/product/purchase-list'
import type {GoodsLine} from '@/components/product/purchase-list/stored-list'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {tellFailure} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {readStoredJson} from '@/utils/stored-json'
import {endSearch, findOpenOrders, mayStillCome} from './find-created'

interface SentOrder {
  contractId: number | undefined
  /** The goods that leave the store's cart once the order is known to exist. */
  lines: readonly GoodsLine[]
}

const KEY = 'unansweredOrders'

/**
 * The orders that nobody has answered yet: one for the person, and one for each customer for whom they order. The phone
 * keeps them, because it may end the app before the answer comes. Then the goods are still in the store's cart, and would
 * be ordered twice.
 */
const readAll = () => readStoredJson<Record<string, SentOrder | undefined>>(KEY, {})

/** The key doesn't contain the person's id, because the backend may not be able to say who they are after a start. */
const keyOf = (customerId: number | undefined) => String(customerId ?? 'own')

const read = async (customerId: number | undefined) => (await readAll())[keyOf(customerId)]

const write = async (customerId: number | undefined, order?: SentOrder) =>
  storage.set(KEY, JSON.stringify({...(await readAll()), [keyOf(customerId)]: order}))

/** Called before the order is sent. Resolves to whether it was sent before, and nobody knows whether that has arrived. */
export async function rememberOrder(customerId: number | undefined, {contractId, lines}: SentOrder) {
  const isRepeated = (await read(customerId))?.contractId === contractId
  await write(customerId, {
    contractId,
    lines: lines.map(({shop, skuShopRelation}) => ({
      shop: {id: shop?.id},
      skuShopRelation: {id: skuShopRelation?.id},
    })),
  })
  return isRepeated
}

/** Called once it is known what has become of the order. A later order, which has taken its place, stays. */
export async function forgetOrder(customerId: number | undefined, contractId: number | undefined) {
  if ((await read(customerId))?.contractId === contractId) await write(customerId)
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
  const last = await read(customerId)
  if (!last || last.contractId === contractId) return true
  const orders = await findLast(last)
  const isAnswered = (await read(customerId))?.contractId !== last.contractId
  if (!(await isStillShown())) {
    Toast.info(t('trade.preorder.late.refused'))
    return false
  }
  if (orders?.length === 0 && !mayStillCome(last.contractId)) return true
  if (isAnswered) return false // The order was still on its way, and its answer tells the buyer.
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
  void forgetOrder(customerId, last.contractId) // If the app ends before that, the buyer is told again.
  if (isToOpen) NavigationService.push('OrderDetail', {orderId: orders[0].id})
  return false
}

/**
 * The orders of a contract. If it is still being sent, this waits for the answer first. Undefined means that the answer
 * doesn't tell. It may be the same each time the backend is asked for this contract, and then the buyer could never order
 * again. So they decide.
 */
async function findLast({contractId}: SentOrder) {
  try {
    return await forSamePerson(findOpenOrders(contractId, {failsOnPage: true, reads: 'orders'}))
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
