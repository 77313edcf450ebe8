import type {UserArticle} from '@/api/item/article'
import {ARTICLE_STATUS} from '@/constants/content'

/** It was published, but readers don't see it any more. */
export const isStopped = ({status}: UserArticle) =>
  status === ARTICLE_STATUS.intercepted || status === ARTICLE_STATUS.disabled
