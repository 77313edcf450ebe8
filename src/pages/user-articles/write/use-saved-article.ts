import {useLayoutEffect, useState} from 'react'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {useAnswer} from '@/hooks/use-answer'
import {putWritten} from './written-article'

/**
 * Lays the article with this id out to be changed. It finds nothing of another one there, and leaves nothing for the next.
 */
export function useSavedArticle(id?: number) {
  const answer = useAnswer(id ? getApiItemContentArticleQuery : null, {id: id ?? 0}, {once: true})
  const [shownId, setShownId] = useState<number>()

  useLayoutEffect(() => {
    if (!id) return undefined
    putWritten()
    return putWritten
  }, [id])

  const {article, items} = answer.data ?? {}
  useLayoutEffect(() => {
    if (!id || !article || shownId === id) return // what comes later, say after a login, doesn't undo the changes
    const {title, content, images} = article
    putWritten({
      id,
      title: title ?? '',
      content: content ?? '',
      images: images?.files ?? [],
      products: items ?? [],
    })
    setShownId(id)
  }, [id, article, items, shownId])

  return {answer, isReady: shownId === id}
}
