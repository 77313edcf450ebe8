/*
 * Shows the search input for one store, using that merchant's own words, and replaces itself with
 * the results of a submitted search. The store, merchant and origin come from the route and are
 * handed on to the results.
 */
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {getMerchantSearchWords} from '@/services/common-data/slots'
import {NavigationService} from '@/services/navigation'
import {SearchInputPage} from '../shared/input-page'

/**
 * Stands in while `words.data` is missing, so the page can be used before the merchant's words
 * arrive.
 */
const NO_WORDS = {defaultWord: '', hotWords: []}

export default function ShopSearchInput() {
  const params = useRouteParams<'ShopSearchPop'>({shopId: 'number', merchantId: 'number', campaignId: 'number'})
  const {keyword: word, shopId, from, merchantId} = params
  const words = useAnswer(getMerchantSearchWords, {merchantId}, {once: true})
  return (
    <SearchInputPage
      word={word}
      common={words.data ?? NO_WORDS}
      onCancel={NavigationService.goBack}
      onSearch={(keyword) =>
        NavigationService.replace('Search', {keyword, shopId, from, selectKey: 'item', shopMerchantId: merchantId})
      }
    />
  )
}
