/*
 * Loads the categories once and passes them, with the route's keyword, to Articles, which draws
 * the rest of the page. Answered stands between the two, so Articles gets a list only after the
 * request has brought one.
 */
import {getApiItemContentArticleCategoryList} from '@/api/item/article'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Articles} from './articles'

/**
 * Merged into the shared RouteParams. SearchArticles borrows its type from ArticleCenter, so a new
 * parameter reaches both routes.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleCenter: {keyword?: string}
    SearchArticles: RouteParams['ArticleCenter']
  }
}

/** Articles about health. With a keyword, only those that have it in their title. */
export default function ArticleCenter() {
  // Without a keyword this is an empty string, which is falsy and so picks the plain title.
  const {keyword = ''} = useRouteParams<'ArticleCenter'>()
  // The keyword isn't sent here, so a search gets the same categories.
  const categories = useAnswer(getApiItemContentArticleCategoryList, undefined, {once: true})
  return (
    <PageContainer
      title={t(keyword ? 'user.articleCenter.articleSearchResult' : 'user.articleCenter.articleCenter')}
      subtitle={keyword}
    >
      <Answered
        answer={categories}
        empty={<NoData kind="articles" text={t('design.rankingList.temporarilyNoData')} hasLink />}
      >
        {(list) => <Articles categories={list} keyword={keyword} />}
      </Answered>
    </PageContainer>
  )
}
