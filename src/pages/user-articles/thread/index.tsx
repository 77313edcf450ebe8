/*
 * Shows one comment of an article with its replies below it, and lets users answer or delete. The
 * route supplies the ids of the comment and the article, while the comment itself comes from the
 * common data. The replies come through `list`, and both a sent draft and a deletion are wired to
 * its `refresh`. The bar, the sheet and the replies share one `draft`, so whichever starts an
 * answer, it is the same one.
 */
import {useCallback, useState} from 'react'
import {View} from 'react-native'
import {getArticleComments} from '@/api/item/comment'
import type {ArticleComment} from '@/api/item/comment'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {Comment} from '../shared/comment'
import {CommentFace} from '../shared/comment/face'
import {CommentSkeleton} from '../shared/comment/skeleton'
import {styles as page} from '../shared/style'
import {useDeleteComment} from '../shared/use-delete-comment'
import {CommentBar} from '../shared/writing/bar'
import {CommentSheet} from '../shared/writing/sheet'
import {useDraft} from '../shared/writing/use-draft'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    UGCCommentDetail: {
      commentId: number | string
      articleId: number | string
    }
  }
}

export default function CommentThread() {
  const {commentId = '', articleId = ''} = useRouteParams<'UGCCommentDetail'>()
  // The ids are compared as strings, because a link delivers '71002' where the previous page
  // passes the number 71002. The state keeps the first result, so a comment that is staged later
  // doesn't replace the head of this page.
  const {ugcStagedComment: staged} = useCommonData()
  // The backend can't load a single comment, so the previous page passes it on. After a link the page shows only the
  // replies.
  const [head] = useState(staged && String(staged.id) === String(commentId) ? staged : undefined)
  const list = usePagination({
    getData: getArticleComments,
    initArgs: {topId: commentId, targetId: articleId, targetType: 'UGC_ARTICLE'},
  })
  const draft = useDraft({articleId, onSent: list.refresh})
  // `renderItem` depends on `open` alone. With the whole `draft` as a dependency, it would change
  // whenever that object does.
  const {open} = draft
  const onDelete = useDeleteComment(list.refresh)
  const renderItem = useCallback(
    ({item}: {item: ArticleComment}) => <Comment comment={item} topId={commentId} onReply={open} onDelete={onDelete} />,
    [commentId, open, onDelete],
  )
  return (
    <PageContainer title={t('article.commentDetail.title')} style={page.page}>
      <PagedList
        list={list}
        renderItem={renderItem}
        skeleton={<CommentSkeleton />}
        ListHeaderComponent={
          head && (
            <>
              <CommentFace comment={head} style={styles.head} />
              <View style={styles.band} />
            </>
          )
        }
        empty={list.renderFooter()}
      />
      <CommentBar draft={draft} replyTo={{id: Number(commentId), commentator: head?.commentator, topId: commentId}} />
      <CommentSheet draft={draft} />
    </PageContainer>
  )
}
