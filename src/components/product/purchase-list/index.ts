import {useEffect, useEffectEvent} from 'react'
import {create} from 'zustand'
import type {FrontItem} from '@/api/item/search'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {createPendingChanges} from '@/hooks/use-debounced-action'
import {useStillShown} from '@/hooks/use-still-shown'
import {getCommonData, shopperIdOf, useCommonData} from '@/services/common-data'
import {loginIntercept} from '@/services/login'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {checkProduct} from './quality-limit'
import {getPurchaseList, updatePrices, updatePurchaseList} from './stored-list'

/** What the cards show, by user and SKU. What is stored follows as soon as the backend has allowed it. */
const useQuantities = create<Record<string, number | undefined>>(() => ({}))

interface Change {
  getNext: (held: number) => number
  /** Taking an item off the list needs nobody's leave. */
  isAllowed?: boolean
  isStillShown: ReturnType<typeof useStillShown>
}

/** Changes of an item that are under way. */
const changes = new Map<string, Change[]>()

const {add, finish} = createPendingChanges()
/** How often a card had to go back to what is stored. */
let failures = 0

/** Waits for every change, also for one that is still being typed. False: not all that the cards showed could be stored. */
export async function untilStored() {
  const before = failures
  await finish()
  return failures === before
}

const skuOf = (item: FrontItem) => item.defaultSkuId || item.id

/** Lists that are being read, by user: the cards that appear together share that. */
const reading = new Map<number, Promise<void>>()

function load(userId: number) {
  const underWay = reading.get(userId) ?? read(userId)
  reading.set(userId, underWay)
  return underWay
}

async function read(userId: number) {
  try {
    const entries = await getPurchaseList(userId)
    const stored = entries.map(({shopItemId, skuQty}) => [`${userId}/${shopItemId}`, skuQty])
    useQuantities.setState((shown) => {
      const underWay = Object.entries(shown).filter(([key]) => changes.has(key))
      return Object.fromEntries([...stored, ...underWay])
    }, true)
  } catch (error) {
    console.error('初始化 skuQty 失败:', error)
  } finally {
    reading.delete(userId)
  }
}

const pricesOf = ({discountPrice, salePrc}: FrontItem) => ({discountPrice: discountPrice ?? salePrc, salePrc})

/** Asks whether the user may buy so much, and answers whether it is on the list now. If not, the user learns why. */
async function store(userId: number, item: FrontItem, skuQty: number, {isAllowed, isStillShown}: Change) {
  const generalCode = item.frontSkuList?.[0]?.generalCode
  const shopMerchantId = Number(item.merchantId)
  let qualityLimitFlag = 'GREEN'
  if (!isAllowed) {
    const answer = await postApiQueryQualityLimit({generalCode, shopMerchantId, number: skuQty}, {focusLogin: true})
    qualityLimitFlag = answer?.qualityLimitFlag ?? qualityLimitFlag
    if (qualityLimitFlag !== 'GREEN') {
      if (await isStillShown()) checkProduct(qualityLimitFlag)
      return false
    }
  }
  await updatePurchaseList(userId, {
    shopId: item.shopId,
    shopItemId: skuOf(item),
    skuQty,
    ...pricesOf(item),
    generalCode,
    shopMerchantId,
    qualityLimitFlag,
  })
  return true
}

const keyOf = (userId: number | undefined, item: FrontItem) => `${userId}/${skuOf(item)}`

/** How much of an item the user has on the list of a store. */
export function useHeldQuantity(item: FrontItem) {
  const shopperId = shopperIdOf(useCommonData())
  return useQuantities((shown) => shown[keyOf(shopperId, item)] ?? 0)
}

/**
 * Changes that quantity. The new one shows at once. Quick changes are dealt with one after the other, each from what the
 * one before came to; after a refusal the card shows again what is stored.
 */
export function usePurchase(item: FrontItem, onStored?: () => void) {
  const shopperId = shopperIdOf(useCommonData())
  const isShown = useIsScreenShownDeferred()
  const isStillShown = useStillShown()

  // An order that was placed in the meantime has emptied the list.
  useEffect(() => {
    if (isShown && shopperId) void load(shopperId)
  }, [isShown, shopperId])

  // Since they were chosen, a sale may have ended, or staff have left their own mall.
  const isHeld = useHeldQuantity(item) > 0
  const followPrice = useEffectEvent(async (userId: number) => {
    if (await updatePrices(userId, skuOf(item), pricesOf(item))) onStored?.()
  })
  const {discountPrice, salePrc} = item
  useEffect(() => {
    if (isShown && shopperId && isHeld) void followPrice(shopperId)
  }, [isShown, shopperId, isHeld, discountPrice, salePrc])

  return async (getNext: Change['getNext'], isAllowed?: boolean) => {
    if (!shopperId && !(await loginIntercept({focusLogin: true}))) return
    const buyerId = shopperIdOf(getCommonData())
    if (!buyerId) return
    if (!shopperId) await load(buyerId)
    await add(make(buyerId, {getNext, isAllowed, isStillShown}))
  }

  async function make(userId: number, change: Change) {
    const key = keyOf(userId, item)
    const show = (quantity: number) => useQuantities.setState({[key]: quantity})
    let held = useQuantities.getState()[key] ?? 0
    show(change.getNext(held))
    const waiting = changes.get(key)
    if (waiting) return void waiting.push(change)

    const all = [change]
    changes.set(key, all)
    let refused: number | undefined
    try {
      // The loop also takes what is added meanwhile.
      for (const one of all) {
        const next = one.getNext(held)
        if (next === held || next === refused) continue
        if (await store(userId, item, next, one)) {
          held = next
          onStored?.()
        } else {
          refused = next
          failures++
        }
      }
    } catch (error) {
      console.error('处理失败:', error)
      failures++
    } finally {
      changes.delete(key)
      show(held)
    }
  }
}
