import {useEffect, useRef} from 'react'
import type {RefObject} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {
  getApiItemContentArticlePagePersonalArticle,
  postApiItemContentArticleCreateUGC,
  postApiItemContentArticleUpdateUGC,
} from '@/api/item/article'
import type {ArticleToSave, UserArticle} from '@/api/item/article'
import {useCreateOnce} from '@/hooks/use-create-once'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {getWritten, isBegun, putWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {openOwnArticles} from './open-own-articles'
import {toRecord} from './saved-article'
import type {useSavedArticle} from './use-saved-article'
import {useUpdate} from './use-update'

const TOAST_SECONDS = 3

/** Drafts need a picture, a title and a text too. */
function findGap({images, title, content}: WrittenArticle): MessageId | undefined {
  if (!images?.length) return 'contentArea.postArticle.noImages'
  if (!title?.trim()) return 'contentArea.postArticle.fillHeader'
  return content?.trim() ? undefined : 'contentArea.postArticle.fillContext'
}

const getLatest = async ({status}: ArticleToSave) =>
  (await getApiItemContentArticlePagePersonalArticle({status, pageNo: 1, pageSize: 10}))?.data

const isSame = (one: UserArticle, {title, content}: ArticleToSave) => one.title === title && one.content === content

interface Editor {
  form: RefObject<FormHandle<WrittenArticle> | null>
  isUploading: boolean
  saved: ReturnType<typeof useSavedArticle>
}

export function useSaving(id: number | undefined, {form, isUploading, saved}: Editor) {
  // When the page closes while a new article is being saved, the editor is emptied. Otherwise the next visit would show
  // the article and could send it again.
  const isOnItsWay = useRef(false)
  useEffect(
    () => () => {
      if (isOnItsWay.current) putWritten()
      isOnItsWay.current = false
    },
    [],
  )

  const createOnce = useCreateOnce(getLatest, isSame)
  async function create(article: WrittenArticle, status: ArticleToSave['status']) {
    const record = toRecord(article, status)
    const writerId = getCommonData().user.id
    isOnItsWay.current = true
    try {
      await createOnce(
        (made) =>
          made
            ? postApiItemContentArticleUpdateUGC({...record, id: made.id})
            : postApiItemContentArticleCreateUGC(record),
        record,
      )
      // The user may have left and begun another article, which must stay.
      if (isOnItsWay.current) putWritten()
    } catch (error) {
      const isFree = !isBegun(getWritten()) && getCommonData().user.id === writerId
      // The request has failed after the user left, so the article is put back into the editor.
      if (isFree) putWritten(undefined, article)
      throw error
    } finally {
      isOnItsWay.current = false
    }
  }

  const update = useUpdate(saved)
  const [save, isSaving, isStillShown] = useSendOnce(async (status: ArticleToSave['status']) => {
    const article = getWritten(id)
    if (isUploading) return Toast.info(t('common.inputImage.pending'), TOAST_SECONDS)
    const gap = findGap(article)
    if (gap) return Toast.info(t(gap), TOAST_SECONDS)
    const isDraft = status === 'EDITING'
    if (!isDraft && (await form.current!.submitFields()).error) return
    if (!id) await create(article, status)
    else if (!(await update(article, status, isStillShown))) return
    Toast.info(t(id ? 'trade.address.updateSuccessful' : 'contentArea.postArticle.created'), 2)
    // What was typed since the press isn't saved yet, so the editor stays open.
    const isWhole = !id || isEqual(getWritten(id), article)
    if (isWhole && (await isStillShown())) openOwnArticles({source: 'postArticle', ...(isDraft && {tab: 'drafts'})})
  })
  return {save, isSaving}
}
