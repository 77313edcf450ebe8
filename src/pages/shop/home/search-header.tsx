/*
 * Puts a search box above the store that suggests the merchant's default word and opens the search
 * with the store and its merchant.
 */
import {SearchBoxHeader} from '@/components/common/search-box-header'
import {MoreButton} from '@/components/shortcuts/more-button'
import {ServiceIcon} from '@/components/shortcuts/service-button'
import {useAnswer} from '@/hooks/use-answer'
import {getMerchantSearchWords} from '@/services/common-data/slots'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  shopId: number
  /** Undefined until the store has been loaded. */
  merchantId?: number | string
}

export function StoreSearchHeader({shopId, merchantId: id}: Props) {
  // Before the store has loaded, `Number(undefined)` is NaN, which becomes undefined here, as 0
  // does. No words are requested then, and the general placeholder is shown.
  const merchantId = Number(id) || undefined
  const words = useAnswer(merchantId ? getMerchantSearchWords : null, {merchantId}, {once: true})
  return (
    <SearchBoxHeader
      placeholder={words.data?.defaultWord || t('shop.head.searchPlaceholder')}
      onPress={() => NavigationService.navigate('ShopSearchPop', {shopId, from: 'shopHome', merchantId})}
    >
      <ServiceIcon />
      <MoreButton />
    </SearchBoxHeader>
  )
}
