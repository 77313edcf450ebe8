/*
 * Shows the orders of the store that staff have chosen, or a prompt to choose one. The store and
 * the searched text come from the shared desk choice, while the tab, the open search sheet and a
 * count of searches live in this page. A search goes to the shared choice and comes back as
 * `word`, which the bar, the list and the sheet's default value all read.
 */
import {useState} from 'react'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {SearchSheet} from '@/components/common/search-sheet'
import {useRouteParams} from '@/hooks/use-route-params'
import {leaveDesk, searchAtDesk, useDeskChoice} from '@/pages/order-management/shared/chosen-store'
import {ORDER_TABS} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {StoreBar} from './store-bar'
import {StoreOrders} from './store-orders'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderManagement: {
      /** The `ORDER_TYPE` whose tab shows first. */
      tab?: string
      pageSize?: number
    }
  }
}

const chooseAnother = () => NavigationService.navigate('OrderSwitchShop')

/**
 * Navigates first and doesn't wait for `leaveDesk`, so leaving the page is never held up by it.
 */
function leave() {
  NavigationService.goBack()
  void leaveDesk()
}

export default function OrderDesk() {
  const {tab, pageSize} = useRouteParams<'OrderManagement'>({pageSize: 'number'})
  const {selectStore: store, queryParams: word} = useDeskChoice()
  // Read once, when the page mounts. A missing or unknown `tab` falls back to the first of
  // `ORDER_TABS`, so `type` is a known key from the start.
  const [type, setType] = useState(() => (ORDER_TABS.find(({key}) => key === tab) ?? ORDER_TABS[0]!).key)
  const [isSearching, setSearching] = useState(false)
  const [searches, setSearches] = useState(0)
  const closeSearch = () => setSearching(false)
  const search = (text: string) => {
    void searchAtDesk(text)
    // Counts even a repeated search for the same text. `StoreOrders` uses the number as a key, so
    // it forgets its chosen sub-tabs although `word` hasn't changed.
    setSearches(searches + 1)
    closeSearch()
  }
  return (
    <PageContainer title={t('user.home.service.stores')} onLeftClick={leave}>
      {store ? (
        <>
          <StoreBar name={store.name} word={word} onChoose={chooseAnother} onSearch={() => setSearching(true)} />
          <StoreOrders key={store.id} {...{type, word, searches, pageSize}} storeId={store.id} onTypeChange={setType} />
        </>
      ) : (
        <NoData
          kind="shops"
          text={t('orderManagement.desk.noStore')}
          actions={[{text: t('orderManagement.desk.chooseStore'), onPress: chooseAnother}]}
        />
      )}
      <SearchSheet
        visible={isSearching}
        defaultValue={word}
        placeholder={t('orderManagement.desk.searchPlaceholder')}
        onSearch={search}
        onClose={closeSearch}
      />
    </PageContainer>
  )
}
