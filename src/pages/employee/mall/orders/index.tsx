/*
 * Shows an employee's orders, after-sales and orders to evaluate in one paged list with a search
 * field and tabs. Tab and text are arguments of the list: a search or a change of tab reloads it
 * with new ones, and getRecords chooses the request by them. The text is kept in refs, so typing
 * alone neither renders this component nor loads anything.
 */
import {useCallback, useRef} from 'react'
import {AfterSaleCard} from '@/components/after-sales/card'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Skeleton} from '@/components/common/skeleton'
import {OrderEvaluationCard} from '@/components/evaluation/order-card'
import {OrderItem} from '@/components/order/card'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {forgetPresses} from '@/services/navigation'
import {getRecords, tabs} from './records'
import type {StaffRecord} from './records'

export function StaffOrders() {
  const {tab = 'all', pageSize = 10} = useRouteParams<'InternalPurchase'>({tabIndex: 'number', pageSize: 'number'})
  const list = usePagination({
    getData: getRecords,
    initArgs: {tab, word: '', pageSize},
    hasNoTotal: true,
    refreshOnReturn: true,
    isLive: true,
  })
  const {reload, refresh, args} = list

  // The tabs with orders search only for submitted text. The tabs with after-sales also use text that was typed but not
  // submitted.
  const submitted = useRef('')
  const typed = useRef('')
  function search(word: string) {
    submitted.current = typed.current = word
    reload({word})
  }
  // If "milk" was submitted and "tea" then only typed, a tab with orders asks for "milk" and one
  // with after-sales for "tea".
  function choose({key, status}: (typeof tabs)[number]) {
    // A payment that was pressed in the former tab may still wait for its answer, which must not
    // open the cashier now.
    forgetPresses()
    reload({tab: key, word: status ? submitted.current : typed.current.trim()})
  }

  const renderItem = useCallback(
    ({item}: {item: StaffRecord}) => {
      // The property that a record has tells its kind, and what is left after two tests is an
      // after-sale.
      if ('order' in item) return <OrderItem order={item.order} refreshData={refresh} />
      if ('toEvaluate' in item) return <OrderEvaluationCard isInternal order={item.toEvaluate} />
      return <AfterSaleCard afterSale={item.afterSale} refreshData={refresh} />
    },
    [refresh],
  )
  // A link may open the orders to evaluate, which have no tab. The search for their index gives
  // -1, and the first tab is marked instead.
  return (
    <>
      <SearchField
        placeholder={t('order.manage.searchPlaceholder')}
        onChange={(text) => void (typed.current = text)}
        onSearch={search}
      />
      <Tabs
        tabs={tabs.map(({title}) => ({title: t(title)}))}
        page={Math.max(
          0,
          tabs.findIndex(({key}) => key === args.tab),
        )}
        onChange={(index) => choose(tabs[index]!)}
      />
      <PagedList
        list={list}
        renderItem={renderItem}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoData kind="orders" hasLink />}
      />
    </>
  )
}
