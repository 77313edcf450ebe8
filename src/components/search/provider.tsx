import {useState} from 'react'
import type {PropsWithChildren} from 'react'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useCommonData} from '@/services/common-data'
import {useShoppingMode} from '@/services/shopping-mode'
import {SearchContext} from './context'
import type {SearchArgs, SearchPlace} from './context'
import {askedBy, getChanges, getFirstArgs, useSearchParams} from './params'
import {search, searchMall, searchToSell} from './requests'
import {useSearchEvent} from './use-search-event'

type Props = PropsWithChildren<{
  /** Searches among what the user can sell for a commission. */
  isDistribution?: boolean
  /** The list stays with the first one; what the filters offer follows it. */
  place?: SearchPlace
}>

const NOWHERE: SearchPlace = {}
const NOTHING = {}

/** Searches for what the route asks. All below it show, sort and filter that with `useSearch`. */
export function SearchProvider({isDistribution = false, place = NOWHERE, children}: Props) {
  const params = useSearchParams()
  const {merchantId: areaMerchantId, merchantIds: areaMerchantIds} = useCommonData().merchantInfo
  const {isInternal} = useShoppingMode()

  const asked = askedBy(params)
  const getData = isDistribution ? searchToSell : search
  const [isBackFromShops, setBackFromShops] = useState(false)
  const list = usePagination({
    getData: isBackFromShops && !isDistribution ? searchMall : getData,
    initArgs: getFirstArgs(asked, place, areaMerchantIds),
  })
  const {args, reload, result} = list

  /** From the shops the way leads to the public mall's products, for staff too, until they are sorted once more. */
  function sort(changes: Partial<SearchArgs>) {
    setBackFromShops(args.sortType === 'shop' && changes.sortType !== 'shop')
    reload(changes)
  }

  // Who searches from elsewhere may come back to this page, with other parameters.
  const [lastAsked, setLastAsked] = useState(asked)
  const changes = getChanges(lastAsked, asked)
  if (Object.keys(changes).length) {
    setLastAsked(asked)
    reload(changes)
  }

  // The filters offer what the words find in the whole mall, whatever else is chosen.
  const {keyword, barcode} = asked
  const {lat, lon, districts} = place
  const offered = useAnswer(
    args.sortType === 'shop' ? null : getData,
    {keyword, barcode, lat, lon, districts, areaMerchantId, areaMerchantIds, fetchAggregation: true},
    {once: true},
  )

  useSearchEvent(result, params)
  const mode = {inShop: !!params.shopId, isDistribution, isInternal}
  return (
    <SearchContext value={{...list, ...mode, aggregations: offered.data ?? NOTHING, filter: reload, sort}}>
      {children}
    </SearchContext>
  )
}
