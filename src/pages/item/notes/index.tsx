/*
 * Lists the articles about one item as a grid of cards. The page reads the item's id from the
 * route, and the inner component requests the articles and shows a skeleton, an empty notice or
 * the cards, depending on the answer.
 */
import {View} from 'react-native'
import {getApiItemContentArticleQueryByShopItem} from '@/api/item/article'
import {ArticleItem} from '@/components/article/article-item'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {COVER, styles} from './style'

/**
 * Adds this page's parameters to the shared route types, so that `useRouteParams` knows them by
 * the page's name.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    NoteList: {shopItemId: number}
  }
}

export default function NoteList() {
  // An id that is missing or 0 leads to the empty notice, and no request is sent.
  const {shopItemId} = useRouteParams<'NoteList'>({shopItemId: 'number'})
  return (
    <PageContainer title={t('trade.itemDetail.noteList.page')}>
      {shopItemId ? <Notes shopItemId={shopItemId} /> : <NoData kind="articles" />}
    </PageContainer>
  )
}

/**
 * A component of its own, because the hook in it must run only when there is an id.
 */
const Notes = ({shopItemId}: {shopItemId: number}) => (
  <Answered
    answer={useAnswer(getApiItemContentArticleQueryByShopItem, shopItemId)}
    isEmpty={({data}) => !data?.length}
    empty={<NoData kind="articles" />}
    skeleton={<Skeleton kind="grid" />}
  >
    {({data}) => (
      <Sections>
        <View style={styles.grid}>
          {data.map((note) => (
            <ArticleItem key={note.id} isSimple item={note} coverSize={COVER} wrapStyle={styles.card} />
          ))}
        </View>
      </Sections>
    )}
  </Answered>
)
