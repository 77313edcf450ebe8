import {useLayoutEffect, useState} from 'react'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {useAnswer} from '@/hooks/use-answer'
import {putWritten} from './written-article'

/**
 * Lays the article with this id out to be changed. It finds nothing of another one there, and leaves nothing for the next.
 */
export function useSavedArticle(id?: number) {
  const answer = useAnswer(id ? getApiItemContentArticleQuery : null, {id: id ?? 0}, {once: true})
  const [isReady, setReady] = useState(false)

  useLayoutEffect(() => {
    if (!id) return undefined
    putWritten()
    return putWritten
  }, [id])

  const {article, items} = answer.data ?? {}
  useLayoutEffect(() => {
    if (!id || !article) return
    const {title, content, images} = article
    putWritten({
      id,
      title: title ?? '',
      content: content ?? '',
      images: images?.files ?? [],
      products: items ?? [],
    })
    setReady(true)
  }, [id, article, items])

  return {answer, isReady}
}
