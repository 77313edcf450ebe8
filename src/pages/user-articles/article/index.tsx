/*
 * Shows one article with its author, text, date and linked products. The ids from the route go to
 * useArticle, and Answered turns its answer into a skeleton, a message or the content. The
 * sharer's ids are also passed to the linked products, which credit that person. Sharing requires
 * a public article, while the like bar only requires one that isn't withdrawn.
 */
import {Answered} from '@/components/common/answered'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Scroller} from '@/components/common/scroller'
import {lanmuLogo} from '@/constants/pictures'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatTimeAgo} from '@/services/intl/time-ago'
import {isPublic, isWithdrawn} from '../shared/visibility'
import {ArticleText, TextSkeleton} from './article-text'
import {AuthorRow} from './author-row'
import {LikeBar} from './like-bar'
import {LinkedGoods} from './linked-goods'
import {useShareArticle} from './share'
import {styles} from './style'
import {useArticle} from './use-article'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleProduct: {
      articleId: number | string | undefined
      /** The ids of the person who shared the article, as a user and as a distributor. */
      uid?: number
      did?: number
      buttons?: boolean
    }
  }
}

export default function UserArticlePage() {
  // Values from an address are text, so this names the ones to convert. The articleId isn't among
  // them and may stay text or a number.
  const params = useRouteParams<'ArticleProduct'>({uid: 'number', did: 'number', buttons: 'flag'})
  // Without an id the page sends no request for the article and shows the message for a deleted
  // one.
  const {articleId = '', uid, did} = params
  const answer = useArticle(articleId, uid)
  const share = useShareArticle()

  // Until an answer has arrived both are undefined, which keeps the share button and the like bar
  // away.
  const {article, images} = answer.data ?? {}
  // Tries the head image, then the article's first file, then the first of the separate images. An
  // empty head image is skipped too, but an empty address in the article's files ends the search,
  // because ?? moves on only from null or undefined. Sharing then falls back to the logo.
  const picture = article?.headImageUrl || (article?.images?.files?.[0]?.url ?? images?.files?.[0]?.url)
  return (
    <PageContainer
      title={t('article.articleDetail.title')}
      rightContent={
        article &&
        isPublic(article) && (
          <HeaderButton
            icon="share"
            label={t('member.articleCenter.share')}
            onPress={() => share({articleId, title: article.title, image: picture || lanmuLogo})}
          />
        )
      }
      style={styles.page}
    >
      <Answered
        answer={answer}
        isEmpty={(data) => !data.article}
        skeleton={<TextSkeleton />}
        empty={<NoData kind="articles" text={t('common.article.deleted')} hasLink />}
      >
        {({items}) => (
          <Scroller>
            {article && <AuthorRow article={article} />}
            <ArticleText html={article?.content} isByUser={article?.articleType === 'UGC'} />
            <Text style={styles.published}>
              {t('article.articleDetail.publishedAt', {time: formatTimeAgo(article?.createdAt)})}
            </Text>
            {!!items?.length && <LinkedGoods items={items} uid={uid} did={did} />}
          </Scroller>
        )}
      </Answered>
      {article && !isWithdrawn(article) && <LikeBar article={article} />}
    </PageContainer>
  )
}
