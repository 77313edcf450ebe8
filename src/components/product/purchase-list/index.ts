import {useEffect} from 'react'
import {create} from 'zustand'
import type {FrontItem} from '@/api/item/search'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {productNameOf} from '@/components/product/card-parts/name'
import {createPendingChanges, forEachShopper} from '@/hooks/pending-changes'
import {useStillShown} from '@/hooks/use-still-shown'
import {getCommonData, shopperIdOf, useCommonData} from '@/services/common-data'
import {loginIntercept} from '@/services/login'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {checkPurchaseLimit} from './quality-limit'
import {isSoldOnItsPage} from './rule'
import {getPurchaseList, removeLines, updatePurchaseList} from './stored-list'
import type {GoodsLine} from './stored-list'

/** The quantities that the cards show, by user and SKU. They are stored as soon as the backend has allowed them. */
const useQuantities = create<Record<string, number | undefined>>(() => ({}))

interface Change {
  getNext: (held: number) => number
  /** Skips the backend's check. Taking an item off the list needs none. */
  isAllowed?: boolean
  isStillShown: ReturnType<typeof useStillShown>
}

/** Changes that aren't finished, by user and SKU. */
const changes = new Map<string, Change[]>()

const pendingOf = forEachShopper(createPendingChanges)

/**
 * Waits for every change, even one that is still being typed. Returns false if any of them was refused, and once after
 * a change without an answer, so that the buyer first sees the list as it is.
 */
export const untilStored = (userId: number, isStillShown: Change['isStillShown']) =>
  pendingOf(userId).settle(isStillShown)

const skuOf = (item: FrontItem) => item.defaultSkuId || item.id

/** Lists that are being read, by user. Cards that appear together share one reading. */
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

/** Stores a quantity if the backend allows it, and tells the user why if it doesn't. Returns whether it was stored. */
async function store(userId: number, item: FrontItem, skuQty: number, {isAllowed, isStillShown}: Change) {
  const generalCode = item.frontSkuList?.[0]?.generalCode
  const shopMerchantId = Number(item.merchantId)
  let qualityLimitFlag = 'GREEN'
  if (!isAllowed) {
    const answer = await postApiQueryQualityLimit({generalCode, shopMerchantId, number: skuQty}, {focusLogin: true})
    qualityLimitFlag = answer?.qualityLimitFlag ?? qualityLimitFlag
    if (qualityLimitFlag !== 'GREEN') {
      if (await isStillShown()) checkPurchaseLimit({flag: qualityLimitFlag, about: productNameOf(item)})
      return false
    }
  }
  await updatePurchaseList(userId, {
    shopId: item.shopId,
    shopItemId: skuOf(item),
    skuName: productNameOf(item),
    skuQty,
    // A store's cart shows these prices until the backend has told it the newest ones.
    discountPrice: isSoldOnItsPage(item) ? item.salePrc : (item.discountPrice ?? item.salePrc),
    salePrc: item.salePrc,
    generalCode,
    shopMerchantId,
    qualityLimitFlag,
  })
  return true
}

/** Takes goods off the list that were ordered or have sold out, also on cards that the buyer is looking at. */
export async function takeOff(userId: number, lines: readonly GoodsLine[]) {
  await removeLines(userId, lines)
  useQuantities.setState(Object.fromEntries(lines.map(({skuShopRelation}) => [`${userId}/${skuShopRelation?.id}`, 0])))
}

const keyOf = (userId: number | undefined, item: FrontItem) => `${userId}/${skuOf(item)}`

/** The quantity of an item on the user's purchase list. */
export function useHeldQuantity(item: FrontItem) {
  const shopperId = shopperIdOf(useCommonData())
  return useQuantities((shown) => shown[keyOf(shopperId, item)] ?? 0)
}

/**
 * Returns a function that changes the quantity of an item on the purchase list. The new quantity shows at once. Quick
 * changes are checked one after the other, each based on the result of the one before. After a refusal the card shows
 * the stored quantity again.
 */
export function usePurchase(item: FrontItem) {
  const shopperId = shopperIdOf(useCommonData())
  const isShown = useIsScreenShownDeferred()
  const isStillShown = useStillShown()

  // An order may have emptied the list since the page was last shown.
  useEffect(() => {
    if (isShown && shopperId) void load(shopperId)
  }, [isShown, shopperId])

  return async (getNext: Change['getNext'], isAllowed?: boolean) => {
    if (!shopperId && !(await loginIntercept())) return
    const buyerId = shopperIdOf(getCommonData())
    if (!buyerId) return
    if (!shopperId) await load(buyerId)
    await pendingOf(buyerId).add(applyChange(buyerId, {getNext, isAllowed, isStillShown}))
  }

  async function applyChange(userId: number, change: Change) {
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
      // The loop also reaches changes that are added while it runs.
      for (const one of all) {
        const next = one.getNext(held)
        if (next === held || next === refused) continue
        if (await store(userId, item, next, one)) {
          held = next
        } else {
          refused = next
          pendingOf(userId).fail()
        }
      }
    } catch (error) {
      console.error('处理失败:', error)
      pendingOf(userId).fail(error)
    } finally {
      changes.delete(key)
      show(held)
    }
  }
}
