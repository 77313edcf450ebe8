/*
 * Shows the comments on one article page by page, and lets users write, answer and delete there.
 * `useDraft` holds the text and its target for both the bar and the sheet, and a press on a
 * comment enters it through `open`. Once something is sent, `onSent` brings the title's count and
 * the list up to date. Deleting only refreshes the list.
 */
import {useCallback, useRef} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {getArticleComments} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {getArticleStatistics} from '@/api/item/user-operations'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Comment, REPLY_SIZE} from '../shared/comment'
import {CommentSkeleton} from '../shared/comment/skeleton'
import {styles} from '../shared/style'
import {useDeleteComment} from '../shared/use-delete-comment'
import {CommentBar} from '../shared/writing/bar'
import {CommentSheet} from '../shared/writing/sheet'
import {useDraft} from '../shared/writing/use-draft'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleComment: {
      articleId: number | string
      /** The author of the article. */
      ownerId?: number | string
    }
  }
}

export default function ArticleComments() {
  const params = useRouteParams<'ArticleComment'>()
  const {articleId = ''} = params
  // The author gets a letter about each new comment. Pages that were opened from a letter don't know the author's id.
  const {data} = useAnswer(params.ownerId ? null : getApiItemContentArticleQuery, {id: articleId}, {once: true})
  // Stays undefined until the article has loaded, if the page was opened without the id.
  const ownerId = params.ownerId ?? data?.article?.createdBy?.id
  const view = useRef<FlashListRef<ArticleComment>>(null)
  const list = usePagination({
    getData: getArticleComments,
    initArgs: {targetId: articleId, targetType: 'UGC_ARTICLE', replySize: REPLY_SIZE},
    refreshOnReturn: true, // The user may have deleted or written replies on the page with all of them.
  })
  const statistics = useAnswer(getArticleStatistics, {targetId: articleId, targetType: 'UGC_ARTICLE'})
  // Comments and replies are counted apart and the title adds them up: 20 comments with 11 replies
  // give 31. Until the statistics arrive, both count as 0.
  const {commentCount = 0, replyCommentCount = 0} = statistics.data?.[0] ?? {}

  const draft = useDraft({
    articleId,
    ownerId,
    // A reply belongs below a comment that is already in the list, so a refresh is enough and
    // readers keep their place. A new comment goes to the top, so the list starts over and jumps
    // there.
    onSent(isReply) {
      void statistics.refetch()
      if (isReply) return list.refresh()
      list.reload()
      view.current?.scrollToOffset({offset: 0, animated: false}) // The newest comment is the first one.
    },
  })
  // Taken out of `draft` so that `renderItem` depends on this function and not on the whole draft.
  // As long as `open` and `onDelete` stay the same, a changed text gives the list no new
  // `renderItem`.
  const {open} = draft
  const onDelete = useDeleteComment(list.refresh)
  const renderItem = useCallback(
    ({item}: {item: ArticleComment}) => <Comment comment={item} onReply={open} onDelete={onDelete} />,
    [open, onDelete],
  )
  return (
    <PageContainer
      title={t('article.articleComment.title', {commentNum: commentCount + replyCommentCount})}
      style={styles.page}
    >
      <PagedList
        ref={view}
        list={list}
        renderItem={renderItem}
        skeleton={<CommentSkeleton />}
        empty={<NoData kind="messages" text={t('member.browserRecord.noRecord')} />}
      />
      <CommentBar draft={draft} />
      <CommentSheet draft={draft} />
    </PageContainer>
  )
}
