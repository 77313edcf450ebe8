import {postApiTradeCartPartialRender} from '@/api/trade/cart'
import {useGatherParams} from '@/components/search/params'
import {SearchLayout} from '@/components/search/layout'
import {SearchProvider} from '@/components/search/provider'
import {useSearchPlace} from '@/components/search/use-search-place'
import {useAnswer} from '@/hooks/use-answer'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {asChosenCampaign} from '@/utils/campaign'
import {GatherBar} from './bottom-bar'

/** Searches for goods that count towards a campaign of the cart, so that the shopper can reach its threshold. */
export default function GatherOrderPage() {
  const {place, loading} = useSearchPlace()
  const {lon, lat} = place
  const {data: cart, refetch} = usePartialCart()
  return (
    <SearchProvider place={{...place, location: {lon, lat}}}>
      <SearchLayout positionLoading={loading} gatherOrder={{bottomBar: <GatherBar cart={cart} />, onAdded: refetch}} />
    </SearchProvider>
  )
}

/**
 * The campaign's goods in the cart. They are loaded again on each return, because the shopper may have added some on an
 * item's page.
 */
function usePartialCart() {
  const {campaignId, campaignGroupType, shopId} = useGatherParams()
  return useAnswer(postApiTradeCartPartialRender, {
    ...useCartCommonParams(shopId),
    ...asChosenCampaign({id: campaignId, groupType: campaignGroupType}),
  })
}
