import type {CommentRecord} from '@/api/item/comment'

/** What has followed an evaluation: the replies to it, then each addition of the buyer's with its own replies. */
export function followUpsOf({id, reviewComments, replyComments}: CommentRecord) {
  const repliesTo = (answered: number) => (replyComments ?? []).filter(({parentId}) => parentId === answered)
  return [...repliesTo(id), ...(reviewComments ?? []).flatMap((added) => [added, ...repliesTo(added.id)])]
}
