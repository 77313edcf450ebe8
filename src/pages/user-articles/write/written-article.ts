import type {FrontItem} from '@/api/item/search'
import {getCommonData, refresh} from '@/services/common-data'

/**
 * The content of the editor. On the way back the user decides what becomes of it. If the page closes in another way, a
 * new article is kept, and the user can continue it later.
 */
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
    contentAreaArticleInfo?: WrittenArticle
  }
}

export const getWritten = (): WrittenArticle => getCommonData().contentAreaArticleInfo ?? {}

export const putWritten = (article?: WrittenArticle) => void refresh('contentAreaArticleInfo', article)

export const changeWritten = (part: Partial<WrittenArticle>) => putWritten({...getWritten(), ...part})

export const isBegun = ({title, content, images, products}: WrittenArticle) =>
  !!(title || content || images?.length || products)
