/*
 * Gives a function that deletes a comment after two confirmations, an action sheet and then a
 * question that quotes the comment. Declining either ends it before a request is sent.
 */
import {postApiItemContentCommentDelete} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {useSendEach} from '@/hooks/use-send-once'
import {chooseAction} from '@/kit/action-sheet'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'

export function useDeleteComment(afterDelete: () => void) {
  const [deleteComment] = useSendEach(String, async (id: ArticleComment['id']) => {
    await postApiItemContentCommentDelete({id})
    // A failed request throws before this line, so the caller never treats a comment as gone that
    // still exists.
    afterDelete()
  })
  return async ({id, content}: ArticleComment) => {
    const okText = t('common.action.delete')
    const action = await chooseAction({actions: {delete: okText}, cancel: t('common.action.cancel')})
    if (!action) return
    const texts = {about: content, okText, isOkFilled: true}
    if (!(await askYesNo(t('article.articleComment.twiceWarn'), '', texts))) return
    void deleteComment(id)
  }
}
