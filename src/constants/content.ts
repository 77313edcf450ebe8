export const ARTICLE_STATUS = {
  editing: 'EDITING',
  published: 'PUBLISHED',
  disabled: 'DISABLED',
  intercepted: 'INTERCEPTED', // stopped by the review
} as const

export const CONTENT_OP_TYPE = {
  thumbUp: 'LIKE',
  collect: 'FAVORITES',
  focus: 'CONCERN',
  comment: 'COMMENT',
  look: 'LOOK',
} as const

export const CONTENT_TARGET_TYPE = {
  article: 'ARTICLE',
  articleComment: 'ARTICLE_COMMENT',
  ugcArticle: 'UGC_ARTICLE',
  ugcArticleComment: 'UGC_ARTICLE_COMMENT',
  bbsArticle: 'BBS_ARTICLE',
  bbsArticleComment: 'BBS_ARTICLE_COMMENT',
  orderLine: 'ORDER_LINE',
  orderLineComment: 'ORDER_LINE_COMMENT',
  shop: 'SHOP',
  item: 'ITEM',
  orderLineSku: 'ORDER_LINE_SKU',
} as const

export const PERSONAL_OP_TYPE_MAP = {
  LIKE: 'LIKE',
  CONCERN: 'CONCERN',
  COMMENT: 'COMMENT',
  FAVORITE: 'FAVORITES',
  HISTORY: 'LOOK',
} as const

export const USER_TYPE_DICT = {
  ADMIN: 'ADMIN',
  SELLER: 'SELLER',
  STORE: 'STORE',
  PRESS: 'PRESS',
  BUYER: 'BUYER',
} as const

export const MESSAGE_BUSINESS_TYPE = {comment: 'COMMENT', like: 'LIKE', official: 'OFFICIAL'} as const
