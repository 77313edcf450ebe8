import {useState} from 'react'
import type {PropsWithChildren} from 'react'
import {useAnswer} from '@/hooks/use-answer'
import {useHasBeen} from '@/hooks/use-has-been'
import {usePagination} from '@/hooks/use-pagination'
import {useCommonData} from '@/services/common-data'
import {useShoppingMode} from '@/services/shopping-mode'
import {SearchContext} from './context'
import type {SearchArgs, SearchPlace} from './context'
import {getChanges, getFirstArgs, searchArgsOf, useSearchParams} from './params'
import {search, searchInside, searchMall, searchToSell} from './requests'
import {useSearchEvent} from './use-search-event'

type Props = PropsWithChildren<{
  isDistribution?: boolean
  /** The results keep the first place. Only the options of the filters follow a new one. */
  place?: SearchPlace
}>

const NOWHERE: SearchPlace = {}
const NOTHING = {}

/** Searches for what the route's parameters ask. Components below it read the results with `useSearch`. */
export function SearchProvider({isDistribution = false, place = NOWHERE, children}: Props) {
  const params = useSearchParams()
  const {merchantId: areaMerchantId, merchantIds: areaMerchantIds} = useCommonData().merchantInfo
  const {isInternal} = useShoppingMode()

  const asked = searchArgsOf(params)
  const getData = isDistribution ? searchToSell : isInternal ? searchInside : search
  const [isBackFromShops, setBackFromShops] = useState(false)
  const list = usePagination({
    getData: isBackFromShops && !isDistribution ? searchMall : getData,
    initArgs: getFirstArgs(asked, place, areaMerchantIds),
  })
  const {args, reload, result} = list

  /** Sorting after a search for shops lists the public mall's products, even for staff in their own mall. */
  function sort(changes: Partial<SearchArgs>) {
    setBackFromShops(args.sortType === 'shop' && changes.sortType !== 'shop')
    loadAgain(changes)
  }

  // Staff return to the customer's mall, which is still open, with new parameters. All other searches open a new page.
  const [lastAsked, setLastAsked] = useState(asked)
  const changes = getChanges(lastAsked, asked)
  if (Object.keys(changes).length) {
    setLastAsked(asked)
    reload(changes)
  }

  // The options of the filters depend only on the words, not on the filters that are already chosen. The answer also holds
  // products, of which one is enough. The options stay while shops are listed.
  const {keyword, barcode} = asked
  const {lat, lon, districts} = place
  const hasListedProducts = useHasBeen(args.sortType !== 'shop')
  const offered = useAnswer(
    hasListedProducts ? getData : null,
    {pageSize: 1, keyword, barcode, lat, lon, districts, areaMerchantId, areaMerchantIds, fetchAggregation: true},
    {once: true},
  )

  function loadAgain(filters?: Partial<SearchArgs>) {
    if (offered.isError) void offered.refetch()
    return reload(filters)
  }

  useSearchEvent(result, params)
  const mode = {inShop: !!params.shopId, isDistribution, isInternal}
  return (
    <SearchContext
      value={{...list, ...mode, aggregations: offered.data ?? NOTHING, reload: loadAgain, filter: loadAgain, sort}}
    >
      {children}
    </SearchContext>
  )
}
