import type {ArticleRecord} from '@/api/item/article'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Article} from '../records/content'
import {idsOf} from '../trade/ids'

/** An article as lists show it: without its text. */
export const articleRecord = ({id, title, cover, createdAt, lookCount, shareCount}: Article): ArticleRecord => ({
  id,
  articleType: 'NORMAL',
  title,
  headImageUrl: cover && picture.articleCover(cover.mark, cover.hue),
  createdAt,
  lookCount,
  shareCount,
})

/** In the order of their ids. */
export const pickedArticles = (data: Data, ids: unknown) =>
  idsOf(ids).flatMap((id) => data.articles.filter((article) => article.id === id).map(articleRecord))
