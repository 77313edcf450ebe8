import {useLayoutEffect, useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {ARTICLE_STATUS} from '@/constants/content'
import {useAnswer} from '@/hooks/use-answer'
import {isPublic} from '../shared/visibility'
import {getWritten, putWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'

/** Loads a saved article into the editor, and forgets it when the page closes. */
export function useSavedArticle(id?: number) {
  const answer = useAnswer(id ? getApiItemContentArticleQuery : null, {id: id ?? 0}, {once: true})
  const [laidOut, setLaidOut] = useState<WrittenArticle>()
  const isReady = laidOut?.id === id

  useLayoutEffect(() => {
    if (!id) return undefined
    putWritten(id)
    return () => putWritten(id)
  }, [id])

  const {article, items} = answer.data ?? {}
  useLayoutEffect(() => {
    // The answer may come again, for example after a login. It must not undo the user's changes.
    if (!id || !article || isReady) return
    const {title, content, images} = article
    const saved = {
      id,
      title: title ?? '',
      content: content ?? '',
      images: images?.files ?? [],
      products: items ?? [],
    }
    putWritten(id, saved)
    setLaidOut(saved)
  }, [id, article, items, isReady])

  return {
    answer,
    isReady,
    isDraft: article?.status === ARTICLE_STATUS.editing,
    isPublic: !!article && isPublic(article),
    isChanged: () => isReady && !isEqual(getWritten(id), laidOut),
  }
}
