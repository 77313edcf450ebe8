import {useEffect, useRef} from 'react'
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
import {askYesNo} from '@/utils/dialogs'
import {getWritten, isBegun, putWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {openOwnArticles} from './open-own-articles'

const TOAST_SECONDS = 3

/** Drafts need a picture, a title and a text too. */
function findGap({images, title, content}: WrittenArticle): MessageId | undefined {
  if (!images?.length) return 'contentArea.postArticle.noImages'
  if (!title?.trim()) return 'contentArea.postArticle.fillHeader'
  return content?.trim() ? undefined : 'contentArea.postArticle.fillContext'
}

const toRecord = (article: WrittenArticle, status: ArticleToSave['status']): ArticleToSave => {
  const {title, content, images = [], products} = article
  return {
    title,
    content,
    products,
    images: {files: [...images]},
    articleType: 'UGC',
    status,
    ...(products?.length && {relationalIds: products.map(({id}) => id), relationalType: 'SHOP_ITEM'}),
  }
}

const getLatest = async ({status}: ArticleToSave) =>
  (await getApiItemContentArticlePagePersonalArticle({status, pageNo: 1, pageSize: 10}))?.data

const isSame = (one: UserArticle, {title, content}: ArticleToSave) => one.title === title && one.content === content

interface State {
  isUploading: boolean
  /** Readers can see the saved article. */
  isPublic: boolean
}

export function useSaving(id: number | undefined, {isUploading, isPublic}: State) {
  const form = useRef<FormHandle<WrittenArticle>>(null)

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
  const [save, isSaving, isStillShown] = useSendOnce(async (status: ArticleToSave['status']) => {
    const article = getWritten(id)
    if (isUploading) return Toast.info(t('common.inputImage.pending'), TOAST_SECONDS)
    const gap = findGap(article)
    if (gap) return Toast.info(t(gap), TOAST_SECONDS)
    const isDraft = status === 'EDITING'
    if (!isDraft && (await form.current!.submitFields()).error) return
    const okText = t('contentArea.postArticle.saveDraft')
    if (isDraft && isPublic && !(await askYesNo(t('contentArea.postArticle.unpublish'), null, {okText}))) return

    const record = toRecord(article, status)
    const writerId = getCommonData().user.id
    isOnItsWay.current = !id
    try {
      const send = (knownId = id) =>
        knownId
          ? postApiItemContentArticleUpdateUGC({...record, id: knownId})
          : postApiItemContentArticleCreateUGC(record)
      await (id ? send() : createOnce((made) => send(made?.id), record))
    } catch (error) {
      const isFree = !isBegun(getWritten()) && getCommonData().user.id === writerId
      // The request has failed after the user left, so the article is put back into the editor.
      if (!id && isFree) putWritten(id, article)
      isOnItsWay.current = false
      throw error
    }
    Toast.info(t(id ? 'trade.address.updateSuccessful' : 'contentArea.postArticle.created'), 2)
    const isHere = await isStillShown()
    // The user may have left and begun another article, which must stay.
    if (isOnItsWay.current) putWritten()
    isOnItsWay.current = false
    if (isHere) openOwnArticles({source: 'postArticle', ...(isDraft && {tab: 'drafts'})})
  })
  return {form, save, isSaving}
}
