/*
 * Lets the staff switch the store that the desk works for. `findStores` fills the searchable list,
 * and a press on a row changes only `chosen`, the state of this page. The choice is saved by
 * `chooseStore` when the staff confirm, and then the page hands back to the desk and closes.
 */
import {useState} from 'react'
import {queryUserStore} from '@/api/order-management/orders'
import type {ManagedStore} from '@/api/order-management/orders'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {chosenStoreNote} from '@/components/shop/store-choice/chosen-store-note'
import {StoreSearch} from '@/components/shop/store-choice/search'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {chooseStore, useDeskChoice} from '@/pages/order-management/shared/chosen-store'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {RefJson} from '@/utils/ref-json'

/** The backend returns all stores at once. It writes repeated records only once, which `RefJson` resolves. */
async function findStores({name}: PageArgs & {name?: string}) {
  // `RefJson` reads text, so the answer is written as JSON again first. A missing answer counts as
  // no stores.
  const stores = RefJson.parse<ManagedStore[]>(JSON.stringify((await queryUserStore({name})) ?? []))
  const data = stores.map((store) => ({...store, address: store.fullAddress, detailAddress: null}))
  // The total equals the number of rows, which says that no further page follows.
  return {data, total: data.length}
}

export default function SwitchStore() {
  const [chosen, setChosen] = useState(useDeskChoice().selectStore)
  const list = usePagination({getData: findStores})
  const {rows, shownArgs} = list

  // True only once rows have come from a search without a name. In a filtered list, the chosen
  // store may be absent just because it doesn't match, so the choice must survive that.
  const hasAll = !!shownArgs && !shownArgs.name
  // A store that the staff no longer manage would only refuse them.
  if (hasAll && chosen && !rows.some(({id}) => id === chosen.id)) setChosen(undefined)

  const [open, , isStillShown] = useSendOnce(async () => {
    if (!chosen) return Toast.info(t('orderManagement.store.choose'))
    await chooseStore(chosen)
    // Saving takes time, and the staff may have left meanwhile. Then nothing may navigate under
    // them.
    if (!(await isStillShown())) return
    // Read before `handBack`, which changes the current page. Read later, the key could be that of
    // the desk, and `close` would close the wrong page.
    const page = NavigationService.getCurrentNav()?.key
    NavigationService.handBack('OrderManagement', {}) // Returns to the desk that has led here, or else opens a new one.
    NavigationService.close(page)
  })
  return (
    <PageContainer title={t('orderManagement.store.switch')}>
      <StoreSearch
        list={list}
        chosenId={chosen?.id}
        onChoose={(store) => setChosen(store.id === chosen?.id ? undefined : store)}
      />
      {!(hasAll && !rows.length) && (
        <BottomBar above={chosenStoreNote(chosen)}>
          <BarButton onPress={open}>{t('common.action.confirm')}</BarButton>
        </BottomBar>
      )}
    </PageContainer>
  )
}
