import {postApiTradeCartPartialRender} from '@/api/trade/cart'
import {useGatherParams} from '@/components/search/params'
import {SearchLayout} from '@/components/search/layout'
import {SearchProvider} from '@/components/search/provider'
import {useSearchPlace} from '@/components/search/use-search-place'
import {useAnswer} from '@/hooks/use-answer'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {asChosenCampaign} from '@/utils/campaign'
import {GatherBar} from './bottom-bar'

/** A search among the goods that count for a campaign of the cart, until its threshold is reached. */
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

/** What the campaign's goods in the cart come to. A return asks anew: an item's own page may have added some. */
function usePartialCart() {
  const {campaignId, campaignGroupType, shopId} = useGatherParams()
  return useAnswer(postApiTradeCartPartialRender, {
    ...useCartCommonParams(shopId),
    ...asChosenCampaign({id: campaignId, groupType: campaignGroupType}),
  })
}
