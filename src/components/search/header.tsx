import {use} from 'react'
import {SearchBoxHeader} from '@/components/common/search-box-header'
import {CartButton} from '@/components/shortcuts/cart-button'
import {MoreButton} from '@/components/shortcuts/more-button'
import {useSearchWords} from '@/hooks/use-search-words'
import {NavigationService} from '@/services/navigation'
import {SearchContext} from './context'
import {useSearchParams} from './params'

/**
 * A search box that leads back to the page for typing. It also works without a `SearchProvider` above it, before the
 * search has begun, and only then needs `isDistribution`.
 */
export function SearchHeader({isDistribution}: {isDistribution?: boolean | undefined}) {
  const search = use(SearchContext)
  const params = useSearchParams()
  const {keyword, shopId, campaignId} = {...params, ...search?.args}
  const {from, shopMerchantId: merchantId, purpose, campaignGroupType, optionalParams} = params
  const {defaultWord} = useSearchWords()

  const shared = {keyword, shopId: toId(shopId), from}
  // The next search leaves a coupon's goods. It stays among a campaign's goods if the page can name the campaign.
  const staysInCampaign = campaignId && (purpose || campaignGroupType)
  const type = () =>
    from === 'shopHome'
      ? NavigationService.navigate('ShopSearchPop', {...shared, campaignId: toId(campaignId), merchantId})
      : NavigationService.push('SearchPop', {
          ...shared,
          isDistribution: search?.isDistribution ?? isDistribution,
          ...(staysInCampaign && {campaignId: toId(campaignId), purpose, campaignGroupType, optionalParams}),
        })
  return (
    <SearchBoxHeader word={keyword} placeholder={defaultWord} onPress={type}>
      <CartButton />
      <MoreButton />
    </SearchBoxHeader>
  )
}

const toId = (id?: number | string) => (id ? Number(id) : undefined)
