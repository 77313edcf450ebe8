import type {Hue} from '../pictures/colours'

export interface Article {
  id: number
  title: string
  createdAt: number
  /** HTML. */
  content: string
  /** Agreements and rules have none, and stand in no list. */
  categoryId?: number
  /** `mark` names one of Phosphor's icons. */
  cover?: {mark: string; hue: Hue}
  lookCount?: number
  shareCount?: number
  /** The products that it is about: their pages show it. */
  productIds?: number[]
  likedBy?: number[]
  /** Who has written it, if not the mall: then `content` is plain text. */
  authorId?: number
  pictures?: string[]
  shopItemIds?: number[]
  /** Missing: it is published. */
  status?: 'EDITING' | 'PUBLISHED' | 'INTERCEPTED'
  updatedAt?: number
  /** A reader has found it, and liked it. */
  isFound?: boolean
}

export interface ArticleComment {
  id: number
  articleId: number
  authorId: number
  text: string
  pictures?: string[]
  createdAt: number
  /** What a reply answers, and the comment on the article below which it stands. */
  parentId?: number
  threadId?: number
  isDeleted?: boolean
}

export interface ArticleCategory {
  id: number
  name: string
  /** Whose goods stand beside its articles. */
  productIds: number[]
  subCategories: {id: number; name: string}[]
}

/** Reads and writes articles, but has no account here. */
export interface Reader {
  id: number
  name: string
}

/** What a buyer says of a product. */
export interface Evaluation {
  id: number
  productId: number
  /** The pack that was bought. */
  skuId: number
  author: {name: string; avatar: string}
  stars: number
  text: string
  pictures: string[]
  createdAt: number
  /** Of somebody who has an account here. */
  userId?: number
  orderLineId?: number
  /** The shop has picked it out. */
  isFeature?: boolean
  /** What the buyer has added later, and what the shop has answered. */
  addition?: {text: string; createdAt: number; pictures?: string[]}
  answer?: {text: string; createdAt: number}
}

export interface LiveRoom {
  id: number
  name: string
  anchorName: string
  startAt: number
  endAt: number
  /** From then on Home's float shows it, as long as it is on air. */
  featuredAt?: number
  /** Its host has stepped away. */
  isPaused?: boolean
  closeReplay?: boolean
  /** What the host shows. */
  productIds: number[]
  /** The slogan is a large line and, after the blank, a small one. */
  cover: {slogan: string; hue: Hue}
}

/** What staff pass on to their customers. */
export interface Poster {
  id: number
  /** A `PosterCategory`. */
  categoryId: number
  /** To write to the picture. */
  text: string
  picture: string
}
