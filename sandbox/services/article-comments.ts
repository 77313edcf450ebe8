/*
 * Shows, adds and deletes the comments under articles, which lie in one flat list. `threadId` ties
 * a reply to the comment that heads its thread, and `parentId` to the one that it answers. New
 * comments and replies share `say`, which checks the content before anything is stored. Deleting
 * only sets a mark.
 */
import {orderBy} from 'es-toolkit'
import type {
  postApiItemContentCommentCreate,
  postApiItemContentCommentDelete,
  postApiItemContentCommentReply,
} from '@/api/item/comment'
import {byId, fail, page, type Call, type CallOf, type Service} from '../service'
import {comment} from '../trade/articles'
import {postedPicture} from '../uploads'
import {articleComment} from '../views/article'

/**
 * Has two uses. With `topId` it pages through the replies of one thread, oldest first. Without it,
 * it pages through the comments that head threads, newest first, each with its first few replies.
 */
export function findComments({data, query}: Call<{}>) {
  const {targetId, topId, replySize = 0} = query
  const said = data.articleComments.filter(({articleId}) => articleId === Number(targetId))
  const repliesTo = (id: number) => said.filter(({threadId}) => threadId === id)
  const found = topId ? repliesTo(Number(topId)) : said.filter(({parentId}) => !parentId)
  // Without `replySize` the slice is empty, so no replies come along.
  return page(orderBy(found, ['createdAt'], [topId ? 'asc' : 'desc']), query, (one) =>
    articleComment(data, one, repliesTo(one.id).slice(0, Number(replySize))),
  )
}

type Said = CallOf<typeof postApiItemContentCommentCreate>

function say(call: Said | CallOf<typeof postApiItemContentCommentReply>, threadId?: number) {
  const {data, user, body, now} = call
  const text = body.content?.trim() ?? ''
  const pictures = body.images?.files.map(({url}) => postedPicture(call, url)) ?? []
  // Blanks alone count as no text. Pictures without a text are enough.
  if (!text && !pictures.length) fail('comment.empty', '请填写评论内容')
  // Only the body of a reply has this key, so its presence tells the two kinds of request apart.
  const parentId = 'parentId' in body ? body.parentId : undefined
  comment(data, byId(data.articles, body.targetId), {
    authorId: user.profile.id,
    text,
    pictures,
    createdAt: now,
    parentId,
    threadId,
  })
  return true
}

export const articleComments: Service = {
  'POST /api/item/content/comment/create': (call: Said) => say(call),
  'POST /api/item/content/comment/reply'(call: CallOf<typeof postApiItemContentCommentReply>) {
    // The result isn't needed. The call refuses a reply to a comment that doesn't exist.
    byId(call.data.articleComments, call.body.parentId)
    return say(call, byId(call.data.articleComments, call.body.topId).id)
  },
  'POST /api/item/content/comment/delete'({data, user, body}: CallOf<typeof postApiItemContentCommentDelete>) {
    const own = byId(data.articleComments, body.id)
    if (own.authorId !== user.profile.id) fail('comment.foreign', '只能删除自己的评论')
    // The comment stays in the list, so its replies keep their thread, but `countReactions` leaves
    // it out. The assignment also yields the answer, true.
    return (own.isDeleted = true)
  },
}
