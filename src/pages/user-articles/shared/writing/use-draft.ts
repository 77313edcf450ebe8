import {useCallback, useState} from 'react'
import {postApiItemContentCommentCreate as comment, postApiItemContentCommentReply as answer} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {isUnanswered} from '@/api/request'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'

/** What is answered, and the comment on the article below which the reply will stand. */
export interface Answered extends Pick<ArticleComment, 'id' | 'commentator'> {
  topId: number | string
}

interface Draft {
  text: string
  /** None: it comments on the article. */
  answered?: Answered | undefined
  /** The sheet to write in is open. */
  isOpen: boolean
}

interface Options {
  articleId: number | string
  /** Who has written the article. */
  ownerId?: number | string | undefined
  onSent: (isReply: boolean) => void
}

const NOTHING: Draft = {text: '', isOpen: false}

const isEmpty = ({text}: Draft) => !text.trim()

/** What the user is about to say of an article. It outlasts the sheet, so that nobody has to write anything twice. */
export function useDraft({articleId, ownerId, onSent}: Options) {
  const [draft, setDraft] = useState(NOTHING)

  /** What was typed stays, also if it now answers another comment. */
  const open = useCallback((answered?: Answered) => setDraft(({text}) => ({text, answered, isOpen: true})), [])
  const close = () => setDraft((now) => ({...now, isOpen: false}))
  const write = (text: string) => setDraft((now) => ({...now, text}))

  const [send, isSending] = useSendOnce(async () => {
    if (isEmpty(draft)) return
    const {text: content, answered} = draft
    const said = {content, targetId: articleId, targetType: 'UGC_ARTICLE'} as const
    setDraft(NOTHING)
    try {
      await (answered
        ? answer({...said, parentId: answered.id, topId: answered.topId})
        : comment({...said, targetOwner: {id: ownerId}}))
    } catch (error) {
      setDraft((now) => (now.isOpen || !isEmpty(now) ? now : {...draft, isOpen: false}))
      if (isUnanswered(error)) onSent(!!answered) // perhaps it has arrived: who sees it there won't send it again
      throw error
    }
    // A comment shows at the top, but a reply may stand far below.
    if (answered) Toast.info(t('article.articleComment.replied'))
    onSent(!!answered)
  })
  return {...draft, isSending, canSend: !isEmpty(draft) && !isSending, open, close, write, send}
}
