import {getApiItemContentArticleQuery} from '@/api/item/article'
import {ArticleBasePage} from '@/components/article/article-base-page'
import type {ArticleButton} from '@/components/article/article-base-page'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Article: {
      articleId?: number | string
      /**
       * The header's title. The article's own title then doesn't show above its text. A link can't carry this object.
       */
      title?: {text: string}
      /** The buttons below the text. A link can't carry this list. */
      buttons?: ArticleButton[]
      hiddenHeader?: boolean
    }
  }
}

async function getArticle(id: number | string) {
  const article = id ? (await getApiItemContentArticleQuery({id}))?.article : null
  // This page can hide its header, and speaks for the mall. A user's article has a page of its own, with its author.
  return article?.articleType === 'UGC' ? null : article
}

export default function Article() {
  const params = useRouteParams<'Article'>({title: 'object', buttons: 'object', hiddenHeader: 'flag'})
  const {articleId = '', title, hiddenHeader, buttons} = params
  const article = useAnswer(getArticle, articleId, {once: true})
  return <ArticleBasePage answer={article} headTitle={title?.text} hiddenHeader={hiddenHeader} buttons={buttons} />
}
