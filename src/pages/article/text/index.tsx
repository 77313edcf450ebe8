import {getApiItemContentArticleQuery} from '@/api/item/article'
import {ArticleBasePage} from '@/components/article/article-base-page'
import type {ArticleButton} from '@/components/article/article-base-page'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Article: {
      articleId?: number | string
      /** Stands in the header, in place of the article's own above the text. Being a record, it can't come from a link. */
      title?: {text: string}
      /** With which it ends. Being a list, they can't come from a link. */
      buttons?: ArticleButton[]
      hiddenHeader?: boolean
    }
  }
}

const getArticle = async (id: number | string) => (id ? (await getApiItemContentArticleQuery({id}))?.article : null)

/** One article by its id: an agreement, a rule, help. */
export default function Article() {
  const params = useRouteParams<'Article'>({title: 'object', buttons: 'object', hiddenHeader: 'flag'})
  const {articleId = '', title, hiddenHeader, buttons} = params
  const article = useAnswer(getArticle, articleId, {once: true})
  return <ArticleBasePage answer={article} headTitle={title?.text} hiddenHeader={hiddenHeader} buttons={buttons} />
}
