import {useCallback, useRef, useState} from 'react'
import {
  getArticleComments,
  postApiItemContentCommentCreate as comment,
  postApiItemContentCommentReply as answer,
} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'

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

interface Said {
  content: string
  articleId: number | string
  answered: Answered | undefined
}

/** The backend lists comments with the newest first, but replies with the oldest first. */
async function findSaid({content, articleId, answered}: Said, sentAt: number) {
  const thread = answered ? {topId: answered.topId, pageSize: 1000} : {pageSize: 10}
  const found = await getArticleComments({targetId: articleId, targetType: 'UGC_ARTICLE', pageNo: 1, ...thread})
  const userId = getCommonData().user.id
  const since = sentAt - 2000 // The phone's clock may be a second fast, and many backends keep only whole seconds.
  return found?.data?.find(
    (one) => one.content === content && one.commentator?.id === userId && (one.createdAt ?? sentAt) >= since,
  )
}

/** The comment that the user is writing. Its text stays when the sheet closes, so that nobody has to write it twice. */
export function useDraft({articleId, ownerId, onSent}: Options) {
  const [draft, setDraft] = useState(NOTHING)

  /** The typed text stays, even if it now answers another comment. */
  const open = useCallback((answered?: Answered) => setDraft(({text}) => ({text, answered, isOpen: true})), [])
  const close = () => setDraft((now) => (isEmpty(now) ? NOTHING : {...now, isOpen: false}))
  const write = (text: string) => setDraft((now) => ({...now, text}))

  const sentAt = useRef(0)
  const sayOnce = useSafeRetry(
    (said: Said) => findSaid(said, sentAt.current),
    () => true, // Another text is another comment.
  )
  const [send, isSending] = useSendOnce(async () => {
    if (isEmpty(draft)) return
    const {answered} = draft
    const content = draft.text.trim()
    const said = {content, targetId: articleId, targetType: 'UGC_ARTICLE'} as const
    setDraft(NOTHING)
    try {
      await sayOnce(
        () => {
          sentAt.current = backendNow()
          return answered
            ? answer({...said, parentId: answered.id, topId: answered.topId})
            : comment({...said, targetOwner: {id: ownerId}})
        },
        {content, articleId, answered},
      )
    } catch (error) {
      setDraft((now) => (now.isOpen || !isEmpty(now) ? now : {...draft, isOpen: false}))
      throw error
    }
    // A new comment shows at the top of the page. A reply may be far below, so a message confirms it.
    if (answered) Toast.info(t('article.articleComment.replied'))
    onSent(!!answered)
  })
  return {...draft, isSending, canSend: !isEmpty(draft) && !isSending, open, close, write, send}
}
