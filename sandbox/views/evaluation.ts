/*
 * Turns a stored evaluation into the comment form of the item page. The buyer's later addition and
 * the seller's answer become nested lists of one.
 */
import type {CommentRecord} from '@/api/item/comment'
import type {Evaluation} from '../records/content'
import {imagesOf} from './images'

export function commentRecord({id, author, pictures, addition, answer, ...said}: Evaluation): CommentRecord {
  const commentator = {nickname: author.name, avatar: author.avatar}
  // Nested comments derive their ids from the evaluation's: 12 gives 121 for the addition and 122
  // for the answer. Without them the lists are undefined, not empty.
  return {
    id,
    content: said.text,
    rateDict: said.stars,
    images: imagesOf(pictures),
    createdAt: said.createdAt,
    updatedAt: said.createdAt,
    isFeature: said.isFeature,
    commentator,
    commentatorTypeDict: 'BUYER',
    reviewComments: addition && [
      {
        id: id * 10 + 1,
        commentatorTypeDict: 'BUYER',
        commentator,
        content: addition.text,
        images: imagesOf(addition.pictures),
        createdAt: addition.createdAt,
      },
    ],
    replyComments: answer && [
      {id: id * 10 + 2, parentId: id, commentatorTypeDict: 'SELLER', content: answer.text, createdAt: answer.createdAt},
    ],
  }
}
