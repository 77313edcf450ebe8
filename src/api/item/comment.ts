import {get, post} from '../endpoint'

export const getApiItemContentCommentPageCommentWithChildren = get(
  '/api/item/content/comment/page-comment-with-children',
)
export const postApiItemContentCommentCreate = post('/api/item/content/comment/create')
export const postApiItemContentCommentReply = post('/api/item/content/comment/reply')
export const postApiItemContentCommentDelete = post('/api/item/content/comment/delete')
export const getApiItemContentCommentPageArticleComment = get('/api/item/content/comment/page-article-comment')
export const getApiItemContentCommentPageArticleCommentByRecipient = get(
  '/api/item/content/comment/page-article-comment-by-recipient',
)
export const getApiItemContentCommentPageCommentWithUP = get('/api/item/content/comment/page-comment-with-UP')
export const getApiItemContentCommentQueryPageNoById = get('/api/item/content/comment/query-pageNo-by-id')
export const postApiItemContentCommentBatchCreate = post('/api/item/content/comment/batch-create')
