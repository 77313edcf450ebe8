import {useCallback, useState} from 'react'
import {postApiItemContentCommentCreate as comment, postApiItemContentCommentReply as answer} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {isUnanswered} from '@/api/request'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'

/** The comment that the user replies to. `topId` is the comment on the article to which both belong. */
export interface Answered extends Pick<ArticleComment, 'id' | 'commentator'> {
  topId: number | string
}

interface Draft {
  text: string
  /** Undefined if the user comments on the article itself. */
  answered?: Answered | undefined
  isOpen: boolean
}

interface Options {
  articleId: number | string
  /** The author of the article. */
  ownerId?: number | string | undefined
  onSent: (isReply: boolean) => void
}

const NOTHING: Draft = {text: '', isOpen: false}

const isEmpty = ({text}: Draft) => !text.trim()

/** The comment that the user is writing. Its text stays when the sheet closes, so that nobody has to write it twice. */
export function useDraft({articleId, ownerId, onSent}: Options) {
  const [draft, setDraft] = useState(NOTHING)

  /** The typed text stays, even if it now answers another comment. */
  const open = useCallback((answered?: Answered) => setDraft(({text}) => ({text, answered, isOpen: true})), [])
  const close = () => setDraft((now) => (isEmpty(now) ? NOTHING : {...now, isOpen: false}))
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
      // The comment may have arrived although the answer was lost. The list is loaded again, so that the user sees it
      // and doesn't send it twice.
      if (isUnanswered(error)) onSent(!!answered)
      throw error
    }
    // A new comment shows at the top of the page. A reply may be far below, so a message confirms it.
    if (answered) Toast.info(t('article.articleComment.replied'))
    onSent(!!answered)
  })
  return {...draft, isSending, canSend: !isEmpty(draft) && !isSending, open, close, write, send}
}
