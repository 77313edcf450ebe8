/*
 * Lists the stores that can take over one order, and moves its goods to the store that the buyer
 * presses. The backend is asked first. Its map of replaced SKUs is then added to the slot, and the
 * page closes.
 */
import {useState} from 'react'
import {searchShop} from '@/api/item/shop'
import type {ShopQuery, ShopRecord} from '@/api/item/shop'
import {changeShop} from '@/api/trade/checkout'
import type {CalculatedOrder} from '@/api/trade/checkout'
import {StoreSearch} from '@/components/shop/store-choice/search'
import {usePagination} from '@/hooks/use-pagination'
import {byId, useSendLast} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {goodsOf} from '../shared/goods'
import {addMoves} from './moved-goods'

interface Props {
  order: CalculatedOrder
  currentId: number | undefined
  filters: Pick<ShopQuery, 'location' | 'type' | 'shipType'>
}

export function Stores({order, currentId, filters}: Props) {
  const list = usePagination({getData: searchShop, initArgs: {...filters, name: '', pageSize: 20}})

  const [nextId, setNextId] = useState<number>()
  const [moveTo, isMoving, isStillShown] = useSendLast(byId, async ({id}: ShopRecord) => {
    const goods = goodsOf([order])
    // An empty answer counts as a refusal.
    const {canChange, msg, afterChangeMap} = (await changeShop({id, shopId: id, ...goods})) ?? {}
    if (!canChange || !afterChangeMap) return Toast.info(msg || t('common.request.refused'))
    // A buyer who has left in the meantime keeps the goods of the old store.
    if (!(await isStillShown())) return
    // Has to be finished before the page closes, because the checkout calculates from the slot on
    // return.
    await refresh('preOrderCommonData', (now) => ({
      ...now,
      afterChangeMap: addMoves(now?.afterChangeMap, afterChangeMap, goods.generalCodeWithSkuMap),
    }))
    NavigationService.goBack()
  })

  return (
    <>
      <StoreSearch
        list={list}
        chosenId={isMoving ? nextId : currentId}
        onChoose={(store) => {
          // Marks the pressed store during the request. After a refusal the mark falls back to
          // `currentId`.
          setNextId(store.id)
          void moveTo(store)
        }}
      />
      <Loading toast visible={isMoving} />
    </>
  )
}
