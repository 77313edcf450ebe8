import type {UserArticle} from '@/api/item/article'
import {ARTICLE_STATUS} from '@/constants/content'

/** The mall has withdrawn the article, so readers can't see it. */
export const isWithdrawn = ({status}: UserArticle) =>
  status === ARTICLE_STATUS.intercepted || status === ARTICLE_STATUS.disabled

export const isPublic = (article: UserArticle) => !isWithdrawn(article) && article.status !== ARTICLE_STATUS.editing
