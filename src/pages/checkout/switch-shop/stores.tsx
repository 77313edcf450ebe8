/*
 * Lets the buyer move one order's goods to another store. The filters and the typed name go to a
 * paged search, and a press on a store asks the backend whether it can take the goods. If it can,
 * the exchanged goods are noted in the checkout draft `preOrderCommonData` and the page closes; if
 * not, a message says why and the list stays.
 */
import {useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {searchShop} from '@/api/item/shop'
import type {ShopQuery, ShopRecord} from '@/api/item/shop'
import {changeShop} from '@/api/trade/checkout'
import type {RenderedOrder} from '@/api/trade/checkout'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchHeaderBar} from '@/components/common/search-header-bar'
import {Section} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {StoreChoice} from '@/components/shop/store-choice'
import {useIsSlow} from '@/hooks/use-is-slow'
import {usePagination} from '@/hooks/use-pagination'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {goodsOf} from '../shared/goods'
import {addMoves} from './moved-goods'
import {styles} from './style'

const TYPING_MS = 500

interface Props {
  /** What is to come from another store. */
  order: RenderedOrder
  currentId: number | undefined
  filters: Pick<ShopQuery, 'location' | 'type' | 'shipType'>
}

/** The stores that could do instead, the nearest first. */
export function Stores({order, currentId, filters}: Props) {
  const list = usePagination({getData: searchShop, initArgs: {...filters, name: '', pageSize: 20}})
  const {reload} = list
  // The state initialiser makes one debounced function for the life of the component. A new one on
  // each render would have a timer of its own, so typing could no longer cancel the search before
  // it.
  const [search] = useState(() => debounce((name: string) => reload({name: name.trim()}), TYPING_MS))
  const isStillShown = useStillShown()

  const [moveTo, isMoving] = useSendOnce(async ({id}: ShopRecord) => {
    const goods = goodsOf([order])
    const {canChange, msg, afterChangeMap} = await changeShop({id, shopId: id, ...goods})
    if (!canChange) return Toast.info(msg ?? '')
    // The buyer may have left while the backend was answering. Going on would change the draft,
    // and then close whichever page is shown now.
    if (!(await isStillShown())) return
    await refresh('preOrderCommonData', (now) => ({
      ...now,
      afterChangeMap: addMoves(now?.afterChangeMap, afterChangeMap ?? {}, goods.generalCodeWithSkuMap),
    }))
    NavigationService.goBack()
  })

  return (
    <>
      <SearchHeaderBar
        placeholder={t('item.store.namePlaceholder')}
        onChange={search}
        onSearch={(name) => {
          search(name)
          // Sends the search just queued at once, without the pause of 500 ms.
          search.flush()
        }}
      />
      <PagedList
        list={list}
        role="radiogroup"
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <Section flush>
            <StoreChoice store={item} isChosen={item.id === currentId} onPress={() => void moveTo(item)} />
          </Section>
        )}
        empty={<NoData kind="shops" />}
        skeleton={<Skeleton kind="cards" />}
      />
      <Loading toast visible={useIsSlow(isMoving)} />
    </>
  )
}
