/*
 * Draws a header and below it the articles of the categories that the operator chose.
 * `ArticleCenter` looks whether there are ids at all, and only then mounts `Articles`, which loads
 * page by page through `usePagination`. Its rows go to a `FlowList`, which calls `loadMore` at its
 * end. Missing ids and an empty result both lead to the same notice, with a way to the search.
 */
import {useCallback} from 'react'
import {View} from 'react-native'
import {getApiItemContentArticlePage} from '@/api/item/article'
import type {ArticleQuery, ArticleRecord} from '@/api/item/article'
import {CommonImage} from '@/components/common/image'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {FlowList} from '@/components/common/scroller/flow-list'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {SectionHeader} from '@/design/blocks/section-header'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps, GotoPage, Picture} from '@/design/engine/types'
import {usePagination} from '@/hooks/use-pagination'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {pictureUrl} from '@/utils/picture-url'
import {lengthOf} from '@/utils/scale'
import {COVER, ROW_HEIGHT, styles} from './style'

/**
 * Values arrive as the operator saved them, so numbers may be strings, and the code below supplies
 * defaults for missing ones.
 */
export interface Settings {
  /** The ids of the categories. */
  ids: ArticleQuery['categoryId']
  titleWords: string
  titlePicUrl: Picture
  titlePicWidth: Numeric
  iconUrl: Picture
  moreWords: string
  moreColor: string
  moreNavigateUrl: string
  blockBackgroundColor: string
  blockMargin: Numeric
  isShowContentTime: Numeric
}

type Props = Pick<DesignWidgetProps<Settings>, 'designContext' | 'gotoPage'>

/**
 * The title is a picture only if its address contains "http". The default words replace a missing
 * title, but an empty one stays empty. `String()` turns missing ids, an empty string and an empty
 * list alike into "", so none of them mounts the list.
 */
export default function ArticleCenter({designContext: settings, gotoPage}: DesignWidgetProps<Settings>) {
  const {titlePicUrl, iconUrl, moreColor = '#c2c2c2'} = settings
  return (
    <View>
      <SectionHeader
        showTitle
        headerType={titlePicUrl?.src?.includes('http') ? 'image' : 'text'}
        sectionTitle={titlePicUrl}
        picWidth={Number(settings.titlePicWidth) || 50}
        titleText={settings.titleWords ?? t('user.articleCenter.articleCenter')}
        titleColor={themes.$colorText}
        showIcon
        iconImage={iconUrl}
        moreWords={settings.moreWords}
        moreColor={moreColor}
        moreIconColor={moreColor}
        moreLink={settings.moreNavigateUrl}
        gotoPage={gotoPage}
      />
      {String(settings.ids ?? '') ? (
        <Articles designContext={settings} gotoPage={gotoPage} />
      ) : (
        <NoArticles gotoPage={gotoPage} />
      )}
    </View>
  )
}

/**
 * A component of its own, because its hook starts the loading and can't be called under a
 * condition in `ArticleCenter`.
 */
function Articles({designContext, gotoPage}: Props) {
  const {ids, blockBackgroundColor, blockMargin = 8, isShowContentTime = 1} = designContext
  const {rows, loading, isError, error, hasMore, loadMore, renderFooter} = usePagination({
    getData: getApiItemContentArticlePage,
    initArgs: {categoryId: ids},
  })
  // An empty colour becomes white too, which a plain default value would not do. The margin is cut
  // to a whole number, 12.5 to 12, and also counts in the row height given to the list: 72 + 12 =
  // 84.
  const [backgroundColor, marginBottom] = [blockBackgroundColor || themes.$white, Math.trunc(lengthOf(blockMargin))]
  // Accepts both 1 and "1". Dates show when the setting is missing.
  const hasDate = String(isShowContentTime) === '1'

  // Keeps its identity until one of the three values changes, so the list isn't handed a new
  // function on every render. Whatever else a row comes to use from the settings must join the
  // dependencies. An article without a picture gets an empty box of the same size, so that the
  // words keep their width.
  const renderRow = useCallback(
    ({id: articleId, title, createdAt, headImageUrl: src}: ArticleRecord) => (
      <Touchable
        style={[styles.row, {backgroundColor, marginBottom}]}
        onPress={() => NavigationService.navigate('ArticleProduct', {articleId, buttons: false})}
      >
        <View style={styles.words}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {hasDate && <Text style={styles.date}>{formatDate(createdAt, 'day')}</Text>}
        </View>
        {src ? (
          <CommonImage
            source={{uri: pictureUrl({src, width: COVER, height: COVER})}}
            resizeMode="cover"
            style={styles.cover}
          />
        ) : (
          <View style={styles.cover} />
        )}
      </Touchable>
    ),
    [backgroundColor, marginBottom, hasDate],
  )

  // Must come before the check for an empty list, or a failed first page would be shown as having
  // no articles. `loadMore` serves as the retry.
  if (!rows.length && isError)
    return <LoadFailed size="small" style={styles.nothing} error={error} onRetry={loadMore} />
  if (!rows.length && !loading) return <NoArticles gotoPage={gotoPage} />
  // Until the first rows arrive, four grey shapes stand in for them with the same margin. If a
  // later page fails, the loaded rows stay, and the footer of `usePagination` takes the place of
  // the text.
  return (
    <>
      {rows.length ? (
        <FlowList data={rows} renderRow={renderRow} rowHeight={ROW_HEIGHT + marginBottom} onEndReached={loadMore} />
      ) : (
        [0, 1, 2, 3].map((place) => (
          <SkeletonBlock key={place} height={ROW_HEIGHT} style={[styles.shape, {marginBottom}]} />
        ))
      )}
      {isError ? (
        renderFooter()
      ) : (
        <Text style={styles.footer}>
          {t(loading || hasMore ? 'design.rankingList.isLoading' : 'design.rankingList.noMore')}
        </Text>
      )}
    </>
  )
}

/**
 * Leads to the search through `gotoPage`, so both callers have to pass it on.
 */
const NoArticles = ({gotoPage}: {gotoPage: GotoPage}) => (
  <NoData
    kind="search"
    size="small"
    text={t('design.rankingList.temporarilyNoData')}
    actions={[{text: t('design.rankingList.justLookAround'), onPress: () => gotoPage('/search')}]}
    style={styles.nothing}
  />
)
