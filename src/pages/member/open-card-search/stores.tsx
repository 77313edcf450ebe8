import {useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {searchmainShop} from '@/api/item/shop'
import type {ShopQuery, ShopRecord} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchHeaderBar} from '@/components/common/search-header-bar'
import {Section} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {StoreChoice} from '@/components/shop/store-choice'
import {SHOP_TYPE} from '@/constants/shop'
import {usePagination} from '@/hooks/use-pagination'
import {t} from '@/services/intl'
import {styles} from './style'

const TYPING_MS = 500

interface Props extends Required<Pick<ShopQuery, 'location'>> {
  merchantId: number
  chosenId: number | undefined
  onChoose: (store: ShopRecord) => void
}

export function Stores({merchantId, location, chosenId, onChoose}: Props) {
  const list = usePagination({
    getData: searchmainShop,
    initArgs: {merchantId, location, name: '', pageSize: 20, needElectronicFence: false, type: SHOP_TYPE.o2o},
  })
  const {reload} = list
  const [search] = useState(() => debounce((name: string) => reload({name: name.trim()}), TYPING_MS))

  return (
    <>
      <SearchHeaderBar
        placeholder={t('member.openCard.searchStores')}
        onChange={search}
        onSearch={(name) => {
          search(name)
          search.flush()
        }}
      />
      <PagedList
        list={list}
        role="radiogroup"
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <Section flush>
            <StoreChoice store={item} isChosen={item.id === chosenId} onPress={() => onChoose(item)} />
          </Section>
        )}
        empty={<NoData kind="shops" />}
        skeleton={<Skeleton kind="cards" />}
      />
    </>
  )
}
