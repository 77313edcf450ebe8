import {useLayoutEffect, useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {ARTICLE_STATUS} from '@/constants/content'
import {useAnswer} from '@/hooks/use-answer'
import {getWritten, putWritten} from './written-article'
import type {WrittenArticle} from './written-article'

/**
 * Lays the article with this id out to be changed. It finds nothing of another one there, and leaves nothing for the next.
 */
export function useSavedArticle(id?: number) {
  const answer = useAnswer(id ? getApiItemContentArticleQuery : null, {id: id ?? 0}, {once: true})
  const [laidOut, setLaidOut] = useState<WrittenArticle>()
  const isReady = laidOut?.id === id

  useLayoutEffect(() => {
    if (!id) return undefined
    putWritten()
    return putWritten
  }, [id])

  const {article, items} = answer.data ?? {}
  useLayoutEffect(() => {
    if (!id || !article || isReady) return // what comes later, say after a login, doesn't undo the changes
    const {title, content, images} = article
    const saved = {
      id,
      title: title ?? '',
      content: content ?? '',
      images: images?.files ?? [],
      products: items ?? [],
    }
    putWritten(saved)
    setLaidOut(saved)
  }, [id, article, items, isReady])

  return {
    answer,
    isReady,
    isDraft: article?.status === ARTICLE_STATUS.editing,
    isChanged: () => isReady && !isEqual(getWritten(), laidOut),
  }
}
