import type {Hue} from '../pictures/colours'

export interface Article {
  id: number
  title: string
  createdAt: number
  /** HTML if the mall has written the article, plain text if a user has. */
  content: string
  /** Agreements and rules have no category, and appear in no list. */
  categoryId?: number
  /** `mark` names one of Phosphor's icons. */
  cover?: {mark: string; hue: Hue}
  lookCount?: number
  shareCount?: number
  productIds?: number[]
  likedBy?: number[]
  /** Articles of the mall have no author. */
  authorId?: number
  pictures?: string[]
  shopItemIds?: number[]
  /** An article without a status is published. */
  status?: 'EDITING' | 'PUBLISHED' | 'INTERCEPTED'
  updatedAt?: number
  /** One of the `readers` has liked the article and written a comment. */
  isPraised?: boolean
}

export interface ArticleComment {
  id: number
  articleId: number
  authorId: number
  text: string
  pictures?: string[]
  createdAt: number
  /** The comment that this one answers. */
  parentId?: number
  /** The comment on the article with which the thread began. */
  threadId?: number
  isDeleted?: boolean
}

export interface ArticleCategory {
  id: number
  name: string
  productIds: number[]
  subCategories: {id: number; name: string}[]
}

/** Somebody who reads and writes articles, but has no account in the sandbox. */
export interface Reader {
  id: number
  name: string
}

export interface Evaluation {
  id: number
  productId: number
  skuId: number
  author: {name: string; avatar: string}
  stars: number
  text: string
  pictures: string[]
  createdAt: number
  /** Missing if the author has no account in the sandbox. */
  userId?: number
  orderLineId?: number
  /** The shop has picked the review as one of the best. */
  isFeature?: boolean
  /** What the buyer has added later. */
  addition?: {text: string; createdAt: number; pictures?: string[]}
  /** The shop's reply. */
  answer?: {text: string; createdAt: number}
}

export interface LiveRoom {
  id: number
  name: string
  anchorName: string
  startAt: number
  endAt: number
  /** From this moment, Home shows the live room in a floating card while it is on air. */
  featuredAt?: number
  isPaused?: boolean
  closeReplay?: boolean
  productIds: number[]
  /** `slogan` is a large line of text and, after the blank, a small one. */
  cover: {slogan: string; hue: Hue}
}

/** A picture that staff pass on to their customers. */
export interface Poster {
  id: number
  categoryId: number
  text: string
  picture: string
}
