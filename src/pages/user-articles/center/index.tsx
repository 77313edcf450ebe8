import {useState} from 'react'
import {sumBy} from 'es-toolkit/math/sumBy'
import {getApiItemContentArticlePagePersonalArticle} from '@/api/item/article'
import type {UserArticle} from '@/api/item/article'
import {getApiBasicNoticeStationLetterGroup} from '@/api/basic/station-letter'
import {getApiItemContentUpPersonalStatistics} from '@/api/item/user-operations'
import {getArticleNum} from '@/api/mirb'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {ARTICLE_STATUS} from '@/constants/content'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {isAboutArticle} from '@/utils/station-letter'
import {ArticleCard} from './article-card'
import {DraftCard} from './draft-card'
import {Head} from './head'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    UgcCenter: {
      /** "drafts" opens the drafts, any other text the published articles. */
      tab?: string
      /** "postArticle" means that an article was just saved. */
      source?: string
    }
  }
}

const {published, intercepted, disabled, editing} = ARTICLE_STATUS
/** The states of the articles in each tab: first the published ones, then the drafts. */
const tabs = [[published, intercepted, disabled].join(), editing]
const statusFor = (tab?: string) => tabs[tab === 'drafts' ? 1 : 0]!

export default function OwnArticles() {
  const params = useRouteParams<'UgcCenter'>()
  const {data: statistics, refetch: countLikes} = useAnswer(getApiItemContentUpPersonalStatistics)
  const {data: letterGroups, refetch: countLetters} = useAnswer(getApiBasicNoticeStationLetterGroup)
  // Letters are only counted by kind. The latest letter of a kind tells whether the kind is about articles.
  const aboutArticles = letterGroups?.filter(({latest}) => latest && isAboutArticle(latest))
  const {data: counts} = useAnswer(getArticleNum)
  const list = usePagination({
    getData: getApiItemContentArticlePagePersonalArticle,
    initArgs: {status: statusFor(params.tab)},
    refreshOnReturn: true,
    isLive: true,
  })

  // After writing, users see the tab that holds the new article.
  const [lastParams, setLastParams] = useState(params)
  if (params !== lastParams) {
    setLastParams(params)
    list.reload({status: statusFor(params.tab)})
  }

  // The list unmounts cards that are scrolled away, so the likes are kept here. Articles that are loaded again are new
  // objects, which drops outdated likes.
  const [likes, setLikes] = useState<ReadonlyMap<UserArticle, boolean>>(new Map())
  const onLike = (article: UserArticle, isLiked: boolean) => {
    setLikes((now) => new Map(now).set(article, isLiked))
    void countLikes()
    if (isLiked) void countLetters()
  }

  return (
    <PageContainer trackTitle="Ugc Center" name={t('ugc.center.title')}>
      <Head
        likedTimes={statistics?.articleLikedCount ?? 0}
        unreadCount={sumBy(aboutArticles ?? [], ({unReadCount}) => unReadCount)}
      />
      <Tabs
        tabs={[
          {title: t('ugc.center.tab.published', {publishedNum: counts?.published ?? 0})},
          {title: t('ugc.center.tab.drafts', {draftsNum: counts?.editing ?? 0})},
        ]}
        page={tabs.indexOf(list.args.status)}
        onChange={(index) => list.reload({status: tabs[index]!})}
      />
      <PagedList
        list={list}
        masonry
        numColumns={2}
        contentContainerStyle={styles.grid}
        renderItem={({item}) =>
          item.status === editing ? (
            <DraftCard draft={item} />
          ) : (
            <ArticleCard article={item} isLikedNow={likes.get(item)} onLike={onLike} />
          )
        }
        skeleton={<Skeleton kind="grid" />}
        empty={<NoData kind="articles" text={t('ugc.center.published.noPublish')} />}
      />
      <BottomBar>
        <BarButton onPress={() => NavigationService.navigate('PostArticle')}>
          {t('common.empty.text.iWantToPublish')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
