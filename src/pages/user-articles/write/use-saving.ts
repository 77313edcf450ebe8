import {useRef} from 'react'
import {postApiItemContentArticleCreateUGC, postApiItemContentArticleUpdateUGC} from '@/api/item/article'
import type {ArticleToSave} from '@/api/item/article'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {openOwnArticles} from './open-own-articles'
import {getWritten, putWritten} from './written-article'
import type {WrittenArticle} from './written-article'

const READING_S = 3

/** Also a draft needs all three. */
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

/** Saves what is written, as a draft or for everybody, and leads to the user's articles. */
export function useSaving(isUploading: boolean) {
  const form = useRef<FormHandle>(null)
  const isStillShown = useStillShown()

  const [save, isSaving] = useSendOnce(async (status: ArticleToSave['status']) => {
    const article = getWritten()
    const {id} = article
    if (isUploading) return Toast.info(t('common.inputImage.pending'), READING_S)
    const gap = findGap(article)
    if (gap) return Toast.info(t(gap), READING_S)
    const isDraft = status === 'EDITING'
    if (!isDraft && (await form.current!.submitFields()).error) return

    const record = toRecord(article, status)
    await (id ? postApiItemContentArticleUpdateUGC({...record, id}) : postApiItemContentArticleCreateUGC(record))
    Toast.info(t(id ? 'trade.address.updateSuccessful' : 'contentArea.postArticle.created'), 2)
    const isHere = await isStillShown()
    // Whoever has gone on meanwhile may be changing another article.
    if (getWritten().id === id) putWritten()
    if (isHere) openOwnArticles({source: 'postArticle', ...(isDraft && {tab: 'drafts'})})
  })
  return {form, save, isSaving}
}
