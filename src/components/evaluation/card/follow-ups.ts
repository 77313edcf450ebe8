import type {CommentRecord} from '@/api/item/comment'

/** The replies to an evaluation, and then the buyer's later additions, each followed by its own replies. */
export function followUpsOf({id, reviewComments, replyComments}: CommentRecord) {
  const repliesTo = (answered: number) => (replyComments ?? []).filter(({parentId}) => parentId === answered)
  return [...repliesTo(id), ...(reviewComments ?? []).flatMap((added) => [added, ...repliesTo(added.id)])]
}
