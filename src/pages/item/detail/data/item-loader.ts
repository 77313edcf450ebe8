import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import type {StaticQuery} from '@/api/item/product'
import {RequestError} from '@/api/request'
import type {ItemDetail} from './context'
import {findCoupons, loadItem, loadSku, loadSkuAndCoupons} from './load-item'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import {findStartAddress} from './start-address'

interface LoadedItem {
  staticData: ItemStaticData
  dynamicData: ItemDynamicData
  addressInfo: ItemAddressInfo
}

export interface ItemState {
  /** The shown item stays until the next answer has come. */
  item: LoadedItem | 'loading' | 'failed' | 'missing'
  /** The number of actions that the page is waiting for. */
  busy: number
}

interface Wish {
  /** Loads the item's own record too, not only one of its SKUs. */
  isWhole?: boolean
  skuId?: number
  address?: ItemAddressInfo
}

const COUPONS_COUNTED_MS = 500

async function load(query: StaticQuery, {isWhole, skuId, address}: Wish, shown?: LoadedItem, firstAddressId?: number) {
  const wantedSkuId = skuId ?? shown?.dynamicData.sku?.id
  if (shown && wantedSkuId && !isWhole) {
    const addressInfo = address ?? shown.addressInfo
    return {...shown, addressInfo, dynamicData: await loadSkuAndCoupons(shown.staticData, wantedSkuId, addressInfo)}
  }
  const addressInfo = address ?? (await findStartAddress(shown ? undefined : firstAddressId))
  const found = await loadItem(query, addressInfo, wantedSkuId)
  return found ? {...found, addressInfo} : 'missing'
}

/**
 * Loads one item and keeps it for as long as its page is open. `firstAddressId` is the buyer's address to begin with.
 */
export function createItemLoader(query: StaticQuery, firstAddressId?: number) {
  const store = createStore<ItemState>(() => ({item: 'loading', busy: 0}))
  const getShown = () => {
    const {item} = store.getState()
    return typeof item === 'string' ? undefined : item
  }

  // All changes since the last answer. A request that overtakes another one asks for the changes of both.
  let wish: Wish = {}
  let newest = 0
  let newestCoupons = 0

  async function ask(change: Wish) {
    wish = {...wish, ...change}
    const own = ++newest
    newestCoupons++ // This request brings newer coupons.
    try {
      const item = await load(query, wish, getShown(), firstAddressId)
      if (own !== newest) return
      wish = {}
      store.setState({item})
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (own !== newest) return
      // The request has shown its message. The next one starts again from what the page shows.
      wish = {isWhole: wish.isWhole}
      if (!getShown()) store.setState({item: 'failed'})
    }
  }

  const busyWhile: ItemDetail['busyWhile'] = (work) => {
    store.setState(({busy}) => ({busy: busy + 1}))
    return work.finally(() => store.setState(({busy}) => ({busy: busy - 1})))
  }

  return {
    store,
    loadAll: () => ask({isWhole: true, address: undefined}),
    actions: {
      busyWhile,
      reload: (change = {}) => busyWhile(ask(change)),
      async getDynamicData(quantity) {
        const shown = getShown()
        if (!shown?.dynamicData.sku) throw new Error('There is no SKU to buy')
        return loadSku(shown.staticData, shown.dynamicData.sku.id, shown.addressInfo, quantity)
      },
      async refreshCoupons() {
        await delay(COUPONS_COUNTED_MS)
        const item = getShown()?.staticData
        if (!item) return
        const own = ++newestCoupons
        const coupons = await findCoupons(item, item.shopSkuList[0].id)
        const shown = getShown()
        if (!shown || !coupons || own !== newestCoupons) return
        store.setState({item: {...shown, dynamicData: {...shown.dynamicData, coupons}}})
      },
    } satisfies Partial<ItemDetail>,
  }
}
