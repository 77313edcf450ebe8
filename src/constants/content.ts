/**
 * Holds the codes for the status of an article, the kinds of user and the kinds of message.
 */
export const ARTICLE_STATUS = {
  editing: 'EDITING',
  published: 'PUBLISHED',
  disabled: 'DISABLED',
  intercepted: 'INTERCEPTED', // A reviewer has stopped the article.
} as const

export const USER_TYPE_DICT = {
  ADMIN: 'ADMIN',
  SELLER: 'SELLER',
  STORE: 'STORE',
  PRESS: 'PRESS',
  BUYER: 'BUYER',
} as const

export const MESSAGE_BUSINESS_TYPE = {comment: 'COMMENT', like: 'LIKE', official: 'OFFICIAL'} as const
