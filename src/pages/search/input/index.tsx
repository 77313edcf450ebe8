/*
 * Shows the search input page and sends the entered word on to a page of results. The route's
 * params supply the first word and the setting of the search, such as a store or a campaign.
 * getTarget picks the results page from them, and open passes them on with the keyword.
 */
import {CartButton} from '@/components/shortcuts/cart-button'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSearchWords} from '@/hooks/use-search-words'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {SearchInputPage} from '../shared/input-page'
import {getTarget} from './target'

export default function SearchInput() {
  const params = useRouteParams<'SearchPop'>({
    shopId: 'number',
    campaignId: 'number',
    isDistribution: 'flag',
    purpose: 'object',
    optionalParams: 'object',
  })
  const {isPointsMall} = useShoppingMode()
  const words = useSearchWords()
  // The word from the page before wins. An empty one falls back to the common default.
  const defaultWord = params.defaultWord || words.defaultWord

  function open(keyword: string) {
    const {shopId, from, campaignId, purpose, campaignGroupType, optionalParams} = params
    const selectKey = shopId ? 'item' : undefined
    const search = {keyword, shopId, from, selectKey, campaignId, purpose, campaignGroupType, optionalParams}
    // Replaces this page, so that the way back from the results skips it.
    NavigationService.replace(getTarget(params, isPointsMall), search)
  }

  return (
    <SearchInputPage word={params.keyword} common={{...words, defaultWord}} onSearch={open}>
      <CartButton />
    </SearchInputPage>
  )
}
