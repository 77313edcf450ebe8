/*
 * Finds stores by name and lets the person choose one. Typed text goes through a debounced
 * `reload`, whose results come back through `list`; the choice stays with the caller.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import type {ShopRecord} from '@/api/item/shop'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Section} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {t} from '@/services/intl'
import {styles} from './style'
import {StoreChoice} from '.'

const TYPING_MS = 500

interface Props {
  /** The result of `usePagination` with an endpoint that finds stores by `name`. */
  list: ComponentProps<typeof PagedList<ShopRecord>>['list'] & {reload(filters?: {name: string}): void}
  /**
   * If the results lack this store, no row is checked, but the choice itself stays.
   */
  chosenId: number | undefined
  onChoose: (store: ShopRecord) => void
}

export function StoreSearch({list, chosenId, onChoose}: Props) {
  const {reload} = list
  // Kept in state so that all renders share one timer. It holds on to the `reload` of the first
  // render, so that function must stay usable.
  const [search] = useState(() => debounce((name: string) => reload({name: name.trim()}), TYPING_MS))
  return (
    <>
      <SearchField
        placeholder={t('item.store.namePlaceholder')}
        onChange={search}
        onSearch={(name) => {
          search(name)
          // `flush` runs the waiting call at once, so the line above must come first. The timer
          // then has nothing left to send.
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
