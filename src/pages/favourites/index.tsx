/*
 * Shows a buyer's favourite products and shops in two tabs, with a search and a mode for removing
 * rows. The query in `paged.args` is the shared state: the selected tab and the keyword are read
 * from it, and tabs and search change it through `reload`. `useEditing` wraps the paged list and
 * supplies both the rows to draw and the editing state for header, rows and footer. Searching
 * replaces the tabs and header buttons with a search field.
 */
import {useCallback, useState} from 'react'
import {EditableRow} from '@/components/common/editable-list'
import {EditButton, EditFooter} from '@/components/common/editable-list/controls'
import {useEditing} from '@/components/common/editable-list/use-editing'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Skeleton} from '@/components/common/skeleton'
import {productNameOf} from '@/components/product/card-parts/name'
import {SavedItem} from '@/components/product/saved-item'
import {labelNames, useShopLabels} from '@/components/shop/labels'
import {CompactStoreCard} from '@/components/shop/store-card/compact'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getFavourites, removeFavourites} from './favourites'
import type {Favourite} from './favourites'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `type` is "goods" or "shops". */
    MyCollection: {type?: string}
  }
}

/**
 * In the order of the tabs, since a tab's index is turned into a kind here and back again.
 */
const kinds = ['goods', 'shops'] as const

/**
 * If the request fails, the error goes on to the caller and the success message is skipped.
 */
async function remove(rows: readonly Favourite[]) {
  await removeFavourites(rows)
  Toast.info(t('member.myCollection.deleteOk'))
}

export default function Favourites() {
  const {type} = useRouteParams<'MyCollection'>()
  // Any type but "shops" opens the products. The type counts for the first load; afterwards the
  // tabs set the kind.
  const paged = usePagination({
    getData: getFavourites,
    initArgs: {kind: type === 'shops' ? 'shops' : 'goods'},
    refreshOnReturn: true,
  })
  const {editing, list} = useEditing(paged, remove)
  const {data: labels} = useShopLabels()
  const [isSearching, setSearching] = useState(false)

  const {args, reload} = paged
  // Editing ends first, because its button disappears from the header during a search and the
  // buyer couldn't leave the mode there.
  const openSearch = () => {
    editing.edit(false)
    setSearching(true)
  }
  const closeSearch = () => {
    setSearching(false)
    // Without a keyword the list is already complete, for example if the search was opened and
    // cancelled at once. Otherwise the empty keyword replaces the old one, and the tab stays the
    // same.
    if (args.keyword) reload({keyword: ''})
  }

  // Keeps the same function until the shop labels change, so that rows needn't be drawn anew each
  // time the page is. Leaving out `labels` would keep shop cards at the labels of the first
  // drawing. The card is chosen by the row's own kind and not by the selected tab, as the two can
  // differ while the next tab loads.
  const drawCard = useCallback(
    (row: Favourite) =>
      row.kind === 'goods' ? (
        <SavedItem item={row.item} />
      ) : (
        <CompactStoreCard
          {...row.shop}
          shopLabel={labelNames(row.shop.shopLabel, labels)}
          onPress={() => NavigationService.navigate('ShopHome', {shopId: row.id})}
        />
      ),
    [labels],
  )

  // The title is a row of tabs and, during a search, nothing at all, so the page's name is passed
  // separately. Changing the tab also clears the keyword. A list without rows hides the search and
  // edit buttons, and an empty search result offers no link.
  return (
    <PageContainer
      trackTitle="我的收藏"
      name={t('member.myCollection.myCollection')}
      title={
        !isSearching && (
          <Tabs
            tabs={[{title: t('user.home.favoriteProduct')}, {title: t('user.home.followedStores')}]}
            page={kinds.indexOf(args.kind)}
            tabsBarWrapStyle={styles.tabs}
            tabTextStyle={styles.tab}
            onChange={(index) => reload({kind: kinds[index], keyword: undefined})}
          />
        )
      }
      rightContent={
        !isSearching &&
        list.rows.length > 0 && (
          <>
            <HeaderButton icon="search" label={t('member.myCollection.searchPlaceholder')} onPress={openSearch} />
            <EditButton editing={editing} />
          </>
        )
      }
      headerStyle={styles.header}
    >
      {isSearching && (
        <SearchField
          isHeader
          autoFocus
          placeholder={t('member.myCollection.searchPlaceholder')}
          onSearch={(keyword) => reload({keyword})}
          onCancel={closeSearch}
        />
      )}
      <PagedList
        list={list}
        empty={<NoData kind="favourites" hasLink={!args.keyword} />}
        skeleton={<Skeleton kind="products" />}
        contentContainerStyle={styles.list}
        renderItem={({item: row}) => (
          <EditableRow
            editing={editing}
            row={row}
            name={row.kind === 'goods' ? productNameOf(row.item) : (row.shop.name ?? '')}
            drawCard={drawCard}
          />
        )}
      />
      <EditFooter editing={editing} />
    </PageContainer>
  )
}
