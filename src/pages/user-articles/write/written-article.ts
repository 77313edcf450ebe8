import type {FrontItem} from '@/api/item/search'
import {getCommonData, refresh} from '@/services/common-data'

/** What is typed and chosen so far. It outlives the page, so that a new article can be gone on with. */
export interface WrittenArticle {
  /** Of the saved article that is changed. */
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
