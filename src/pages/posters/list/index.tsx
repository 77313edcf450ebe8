/*
 * Lists posters in two columns under a search field and a row of category tabs. Both filters act
 * through reload on one paginated list, and the active tab is read back from the arguments of that
 * list instead of being kept in a state of its own. A press on a tile opens the PostersDetail page
 * with the id of that poster.
 */
import {getPostersCategory, getPostersList} from '@/api/posters'
import type {Poster} from '@/api/posters'
import {AutoHeightImage} from '@/components/common/auto-height-image'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles, tabStyles, TILE} from './style'

/** Posters that staff can share with their customers. */
export default function Posters() {
  // Until the categories arrive, this is empty and the "all" tab stands alone.
  const categories = useAnswer(getPostersCategory).data?.data ?? []
  const list = usePagination({getData: getPostersList})
  // The search field and the tabs each pass only the filter they change, and rely on reload to
  // keep the other one.
  const {args, reload} = list
  // The first tab has no id, so it matches arguments without a weComPosterType, and findIndex
  // gives 0 as long as no category is chosen. With the categories 3 and 5, a filter on 5 gives
  // index 2. Choosing the first tab passes undefined for the key, which lifts the filter.
  const tabs = [
    {title: t('common.posters.allTab'), id: undefined},
    ...categories.map(({id, posterTypeName}) => ({title: posterTypeName ?? '', id})),
  ]

  return (
    <PageContainer title={t('common.posters.title')} style={styles.page} headerStyle={styles.page}>
      <SearchField
        placeholder={t('common.posters.placeholder')}
        onSearch={(value) => reload({shareContent: {value}})}
        onClear={() => reload({shareContent: undefined})}
      />
      <Tabs
        tabs={tabs}
        page={tabs.findIndex(({id}) => id === args.weComPosterType?.id.value)}
        showActiveLine={false}
        tabActiveTextStyle={styles.chosen}
        styles={tabStyles}
        onChange={(_, {id}) => reload({weComPosterType: id === undefined ? id : {id: {value: id}}})}
      />
      <PagedList
        list={list}
        masonry
        numColumns={2}
        contentContainerStyle={styles.grid}
        renderItem={({item}) => <Tile {...item} />}
        skeleton={<Skeleton kind="grid" />}
        empty={<NoData text={t('common.posters.noPosters')} />}
      />
    </PageContainer>
  )
}

const Tile = ({id, posterUrl}: Poster) => (
  <Touchable
    role="link"
    aria-label={t('common.postersDetail.title')}
    style={styles.tile}
    onPress={() => NavigationService.navigate('PostersDetail', {id})}
  >
    <AutoHeightImage source={{uri: posterUrl ?? ''}} {...TILE} />
  </Touchable>
)
