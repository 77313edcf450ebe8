import {create} from 'zustand'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {add, subtract} from '@/utils/arithmetic'
import {readJson} from '@/utils/json'

/** An item that a user has chosen on a store's pages and not ordered yet. */
export interface PurchaseListEntry {
  shopId: number
  /** The id of the SKU, if the item has several. */
  shopItemId: number
  /** 0 after the user has taken the item off the list. */
  skuQty: number
  discountPrice?: number | null
  salePrc?: number | null
  generalCode?: string
  shopMerchantId?: number
  /** The backend's answer to whether one person may buy this quantity. */
  qualityLimitFlag?: string
}

type Prices = Pick<PurchaseListEntry, 'discountPrice' | 'salePrc'>

const keysOf = (userId: number) => [`hasAddedShoppingList_${userId}`, `shoppingListTotalCount_${userId}`] as const

const isValid = (entry: Partial<PurchaseListEntry> | null) =>
  !!entry?.shopItemId && typeof entry.skuQty === 'number' && entry.skuQty >= 0

/** Leaves out entries that can't be read, so that the next change writes a valid list. */
async function readList(key: StoredKey) {
  const list = readJson<PurchaseListEntry[]>(await storage.get(key), [])
  return list.filter(isValid)
}

let last: Promise<unknown> = Promise.resolve()

/**
 * Runs changes one after the other. If two cards read the list, change it and write it back at the same time, one
 * change would be lost.
 */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work)
  last = result.catch(() => {})
  return result
}

/** Counts the changes of all lists, so that pages which show a list can follow it. */
export const useListChanges = create(() => 0)

const changeInTurn = (work: () => Promise<void>) =>
  inTurn(async () => {
    await work()
    useListChanges.setState((count) => count + 1)
  })

export const getPurchaseList = (userId: number) => inTurn(() => readList(keysOf(userId)[0]))

export const updatePurchaseList = (userId: number, entry: PurchaseListEntry) =>
  changeInTurn(async () => {
    const [listKey, totalKey] = keysOf(userId)
    const list = await readList(listKey)
    const total = list.length ? Number(await storage.get(totalKey)) || 0 : 0
    const old = list.find(({shopItemId}) => shopItemId === entry.shopItemId)
    const next = old ? list.map((one) => (one === old ? {...old, ...entry} : one)) : [...list, entry]
    await storage.setMultiple([
      [listKey, JSON.stringify(next)],
      [totalKey, String(Math.max(add(total, subtract(entry.skuQty, old?.skuQty ?? 0)), 0))],
    ])
  })

export const updatePrices = (userId: number, shopItemId: number, {discountPrice, salePrc}: Prices) =>
  changeInTurn(async () => {
    const [listKey] = keysOf(userId)
    const list = await readList(listKey)
    const old = list.find((one) => one.shopItemId === shopItemId)
    if (!old || (old.discountPrice === discountPrice && old.salePrc === salePrc)) return
    const next = list.map((one) => (one === old ? {...old, discountPrice, salePrc} : one))
    await storage.set(listKey, JSON.stringify(next))
  })

export interface OrderedLine {
  shop?: {id?: number}
  skuShopRelation?: {id?: number}
}

/** Removes ordered items from the list, even if they weren't ordered from there. */
export const removeOrdered = (userId: number, lines: readonly OrderedLine[]) =>
  changeInTurn(async () => {
    const [listKey, totalKey] = keysOf(userId)
    const ordered = new Set(lines.map(({shop, skuShopRelation}) => `${shop?.id}/${skuShopRelation?.id}`))
    const list = await readList(listKey)
    const left = list.filter(({shopId, shopItemId}) => !ordered.has(`${shopId}/${shopItemId}`))
    if (!left.length) return storage.removeMultiple([listKey, totalKey])
    await storage.setMultiple([
      [listKey, JSON.stringify(left)],
      [totalKey, String(left.reduce((total, {skuQty}) => add(total, skuQty), 0))],
    ])
  })
