import type {PropsWithChildren} from 'react'
import {SearchBoxHeader} from '@/components/common/search-box-header'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

const search = () => NavigationService.navigate('SearchPop', {from: '商品详情页'})

/** Shown before the item has loaded. The children stand at the right. */
export const SearchBar = ({children}: PropsWithChildren) => (
  <SearchBoxHeader placeholder={t('common.search.placeholder')} onPress={search}>
    {children}
  </SearchBoxHeader>
)
