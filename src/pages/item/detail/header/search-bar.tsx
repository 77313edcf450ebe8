import type {PropsWithChildren} from 'react'
import {CustomerBand} from '@/components/common/customer-band'
import {SearchBoxHeader} from '@/components/common/search-box-header'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'

const search = () => NavigationService.push('SearchPop', {from: '商品详情页'})

/** Shown before the item has loaded. The children stand at the right. */
export function SearchBar({children}: PropsWithChildren) {
  const {customerId} = useShoppingMode()
  return (
    <>
      <SearchBoxHeader placeholder={t('common.search.placeholder')} onPress={search}>
        {/* Staff who order for a customer can't share the item or leave the order. */}
        {!customerId && children}
      </SearchBoxHeader>
      <CustomerBand />
    </>
  )
}
