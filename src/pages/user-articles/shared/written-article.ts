import type {FrontItem} from '@/api/item/search'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'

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
    /** The saved article whose changes are being written. They are kept only as long as the editor is open. */
    editedArticle?: WrittenArticle
  }
}

// Each function takes the id of a saved article. Without an id it is about the new one.

const slotOf = (id?: number) => (id ? 'editedArticle' : 'contentAreaArticleInfo')

export const getWritten = (id?: number): WrittenArticle => getCommonData()[slotOf(id)] ?? {}

/** Redraws the component whenever the article changes. */
export const useWritten = (id?: number): WrittenArticle => useCommonData()[slotOf(id)] ?? {}

/** Without an article this empties the editor. */
export const putWritten = (id?: number, article?: WrittenArticle) => void refresh(slotOf(id), article)

export const changeWritten = (id: number | undefined, part: Partial<WrittenArticle>) =>
  putWritten(id, {...getWritten(id), ...part})

export const isBegun = ({title, content, images, products}: WrittenArticle) =>
  !!(title || content || images?.length || products)
