/*
 * Shows the numbers of likes and comments below an article, and lets the reader like it or open
 * the comments. The number of likes and the reader's own like come from two separate answers, so a
 * press has to refresh both.
 */
import {delay} from 'es-toolkit/promise/delay'
import type {UserArticle} from '@/api/item/article'
import {getArticleStatistics, onArticle} from '@/api/item/user-operations'
import {BottomBar} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useOperation} from '@/hooks/use-operation'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

export function LikeBar({article}: {article: Pick<UserArticle, 'id' | 'createdBy' | 'operated'>}) {
  const {id, createdBy, operated} = article
  const {user} = useCommonData()
  const statistics = useAnswer(getArticleStatistics, {targetId: id, targetType: 'UGC_ARTICLE'})
  // Only the first entry of the list is used, and missing numbers show as 0. The comment label
  // adds up both kinds: 20 comments and 11 replies show as 31.
  const {likeCount, commentCount, replyCommentCount} = statistics.data?.[0] ?? {}
  // The article lists what the reader has done with it. Without that list the value is undefined,
  // not false.
  const like = useOperation(onArticle('LIKE', id, createdBy?.id), operated?.includes('LIKE'))

  const [toggle] = useSendOnce(async () => {
    // A guest logs in first, and the like then goes on by itself. Giving up the login ends the
    // press without a request.
    if (!user.id && !(await loginIntercept())) return
    // A failure throws here, so nothing is fetched again and the next press needn't wait for the
    // pause.
    await like.change()
    // Not awaited, so a slow count doesn't hold up the button.
    void statistics.refetch()
    // Awaited, so that the next press starts from the refreshed state and not from an outdated
    // one.
    await like.refetch()
    await delay(DOUBLE_TAP_MS) // A second press takes the like back, so the second tap of a double tap must not count.
  })

  return (
    <BottomBar>
      <Touchable aria-pressed={like.isOn} style={styles.like} onPress={toggle}>
        <Icon
          type={like.isOn ? 'thumbs-up-fill' : 'thumbs-up'}
          size={20}
          color={like.isOn ? themes.$primaryFill : themes.$colorTextSecondary}
        />
        <Text style={styles.likeText}>{t('article.articleDetail.like', {count: likeCount ?? 0})}</Text>
      </Touchable>
      <Touchable
        role="link"
        style={styles.like}
        onPress={() => NavigationService.navigate('ArticleComment', {articleId: id, ownerId: createdBy?.id})}
      >
        <Icon type="evaluation" size={20} color={themes.$colorTextSecondary} />
        <Text style={styles.likeText}>
          {t('article.articleComment.title', {commentNum: (commentCount ?? 0) + (replyCommentCount ?? 0)})}
        </Text>
      </Touchable>
    </BottomBar>
  )
}
