/*
 * Shows a shopper's earlier requests as a paged list of cards, with a button below that leads to
 * the form. The shopper's id comes from the common data and is handed down to the list, which
 * fetches on its own. Placeholder cards bridge both waits, the one for the id and the one for the
 * first page.
 */
import {queryNeedRegisterRequest} from '@/api/trade/drug-demand'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {NeedCard} from './need-card'

export default function PastNeeds() {
  const id = shopperIdOf(useCommonData())
  return (
    <PageContainer title={t('needRegister.past')}>
      {id ? <Needs registerId={id} /> : <Skeleton kind="cards" />}
      <BottomBar>
        <BarButton onPress={() => NavigationService.navigate('NeedRegister')}>{t('needRegister.title')}</BarButton>
      </BottomBar>
    </PageContainer>
  )
}

/**
 * Mounted only once the id is known, because the hook's first request already carries it.
 */
function Needs({registerId}: {registerId: number}) {
  const list = usePagination({getData: queryNeedRegisterRequest, initArgs: {registerId, pageSize: 5}, isLive: true})
  return (
    <PagedList
      list={list}
      empty={<NoData text={t('needRegister.noPast')} />}
      skeleton={<Skeleton kind="cards" />}
      renderItem={({item}) => <NeedCard need={item} />}
    />
  )
}
