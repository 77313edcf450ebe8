import type {FrontItem} from '@/api/item/search'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data/types'

/** The content of the editor. */
export interface WrittenArticle {
  /** The id of the saved article that is being edited. */
  id?: number
  title?: string
  content?: string
  images?: readonly {url: string}[]
  products?: FrontItem[]
}

declare module '@/services/common-data/types' {
  interface CommonData {
    /**
     * The new article. On the way back the user decides what becomes of it. If the page closes in another way, the
     * article is kept, and the user can continue it later.
     */
    contentAreaArticleInfo?: WrittenArticle
    /** The saved articles whose changes are being written, by id. They are kept only as long as their editor is open. */
    editedArticles?: Record<number, WrittenArticle | undefined>
  }
}

// Each function takes the id of a saved article. Without an id it is about the new one.

const find = ({editedArticles, contentAreaArticleInfo}: CommonData, id?: number): WrittenArticle =>
  (id ? editedArticles?.[id] : contentAreaArticleInfo) ?? {}

export const getWritten = (id?: number) => find(getCommonData(), id)

/** Redraws the component whenever the article changes. */
export const useWritten = (id?: number) => find(useCommonData(), id)

/** Without an article this empties the editor. */
export function putWritten(id?: number, article?: WrittenArticle) {
  if (id) void refresh('editedArticles', (now) => ({...now, [id]: article}))
  else void refresh('contentAreaArticleInfo', article)
}

export const changeWritten = (id: number | undefined, part: Partial<WrittenArticle>) =>
  putWritten(id, {...getWritten(id), ...part})

export const isBegun = ({title, content, images, products}: WrittenArticle) =>
  !!(title || content || images?.length || products)
