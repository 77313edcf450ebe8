/*
 * Joins the search field, the status tabs and the cards of the order list. All of them work on the
 * arguments of one pagination, so a search or a tab only reloads with changed filters.
 */
import {View} from 'react-native'
import {SearchField} from '@/components/common/search-field'
import {ORDER_TABS} from '@/constants/order'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {forgetPresses} from '@/services/navigation'
import {OrderCards} from './cards'
import {styles} from './style'
import {filtersOf, useOrders} from './use-orders'
import type {OrderFilters} from './use-orders'

export function OrderList(props: OrderFilters) {
  const list = useOrders(props)
  const {reload, args} = list
  // The tab follows from the filters and has no state of its own. Filters that fit no tab give -1,
  // which is shown as the first tab.
  const shown = ORDER_TABS.findIndex(
    ({status, isArchived}) => status === args.searchStatus?.value && isArchived === args.isArchived,
  )
  return (
    <View style={styles.fill}>
      <SearchField
        defaultValue={props.keyword}
        placeholder={t('order.manage.searchPlaceholder')}
        onSearch={(value) => reload({fuzzyValue: {value}})}
      />
      <Tabs
        tabs={ORDER_TABS.map(({title}) => ({title: t(title)}))}
        page={Math.max(0, shown)}
        onChange={(index) => {
          forgetPresses()
          // `filtersOf` doesn't mention the platform, so it is reset here explicitly.
          reload({...filtersOf(ORDER_TABS[index]!), nonCurrentSalesPlatform: false})
        }}
      />
      <OrderCards list={list} />
    </View>
  )
}
