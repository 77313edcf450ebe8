import {storage} from '@/platform/storage'
import {add, subtract} from '@/utils/arithmetic'

/** What a user chose on a store's pages, until it is ordered. */
export interface PurchaseListEntry {
  shopId: number
  /** The SKU that is ordered. */
  shopItemId: number
  /** 0 once the shopper took it back. */
  skuQty: number
  discountPrice?: number | null
  salePrc?: number | null
  generalCode?: string
  shopMerchantId?: number
  /** What the backend said when it was asked whether one person may buy so much. */
  qualityLimitFlag?: string
}

const keysOf = (userId: number) => [`hasAddedShoppingList_${userId}`, `shoppingListTotalCount_${userId}`] as const

/** Nothing, if the text can't be read: the next change writes a sound one. */
function parse(text: string | null): PurchaseListEntry[] | undefined {
  try {
    const list = JSON.parse(text ?? '')
    return Array.isArray(list) ? list : undefined
  } catch {
    return undefined
  }
}

let last: Promise<unknown> = Promise.resolve()

/** Two cards that read the list, change it and write it back at the same time would lose one of the changes. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work)
  last = result.catch(() => {})
  return result
}

export const getPurchaseList = (userId: number) => inTurn(async () => parse(await storage.get(keysOf(userId)[0])) ?? [])

export const updateShoppingList = (userId: number, entry: PurchaseListEntry) =>
  inTurn(async () => {
    const [listKey, totalKey] = keysOf(userId)
    const list = parse(await storage.get(listKey))
    const total = list ? Number(await storage.get(totalKey)) || 0 : 0
    const old = list?.find(({shopItemId}) => shopItemId === entry.shopItemId)
    const next = old ? list!.map((one) => (one === old ? {...old, ...entry} : one)) : [...(list ?? []), entry]
    await storage.setMultiple([
      [listKey, JSON.stringify(next)],
      [totalKey, String(Math.max(add(total, subtract(entry.skuQty, old?.skuQty ?? 0)), 0))],
    ])
  })
