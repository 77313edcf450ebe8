import {useEffectEvent, useLayoutEffect, useState} from 'react'
import type {RefObject} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {ARTICLE_STATUS} from '@/constants/content'
import {useAnswer} from '@/hooks/use-answer'
import type {FormHandle} from '@/kit/form-builder'
import {getWritten, putWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {findSaved} from './saved-article'

/** The time makes each answer a new one. Otherwise the editor wouldn't hear of an answer that equals the last. */
async function findNow(id: number) {
  const found = await findSaved({...getWritten(id), id})
  return found && {...found, foundAt: Date.now()}
}

interface Editor {
  form: RefObject<FormHandle<WrittenArticle> | null>
  /** The pictures are just being changed. */
  isBusy: boolean
}

/**
 * Loads a saved article into the editor, and forgets it when the page closes. On each return, an editor without changes
 * shows the newest version, because the person may have gone on writing on another device.
 */
export function useSavedArticle(id: number | undefined, {form, isBusy}: Editor) {
  const answer = useAnswer(id ? findNow : null, id ?? 0, {isLive: true})
  /** The version to which the changes in the editor were made. */
  const [opened, setOpened] = useState<WrittenArticle>()
  const isChanged = () => !!opened && !isEqual(getWritten(id), opened)

  useLayoutEffect(() => {
    if (!id) return undefined
    putWritten(id)
    return () => putWritten(id)
  }, [id])

  const {data} = answer
  function show(article: WrittenArticle) {
    putWritten(id, article)
    form.current?.setFieldsValue({title: article.title, content: article.content})
  }
  const follow = useEffectEvent((newest: WrittenArticle) => {
    if (isBusy || isChanged()) return
    setOpened(newest)
    show(newest)
  })
  useLayoutEffect(() => {
    if (data) follow(data.written)
  }, [data])

  return {answer, opened, setOpened, show, isChanged, isDraft: data?.article.status === ARTICLE_STATUS.editing}
}
