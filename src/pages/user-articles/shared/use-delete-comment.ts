import {postApiItemContentCommentDelete} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {useSendEach} from '@/hooks/use-send-once'
import {chooseAction} from '@/kit/action-sheet'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'

export function useDeleteComment(afterDelete: () => void) {
  const [deleteComment] = useSendEach(String, async (id: ArticleComment['id']) => {
    await postApiItemContentCommentDelete({id})
    afterDelete()
  })
  return async ({id}: ArticleComment) => {
    const okText = t('common.action.delete')
    const action = await chooseAction({actions: {delete: okText}, cancel: t('common.action.cancel')})
    if (!action || !(await askYesNo(t('article.articleComment.twiceWarn'), '', {okText, isOkFilled: true}))) return
    void deleteComment(id)
  }
}
