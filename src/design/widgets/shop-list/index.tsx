/*
 * Lists shops either near the shopper or by their ids. `queryOf` turns the settings and the
 * position into a query, `useAnswer` fetches it, and `list` draws the state that results: failure,
 * placeholders, empty message or shops. An undefined query means that nothing is requested, and it
 * ends in the empty message instead of endless placeholders. If more shops exist than one page
 * holds, a link to the search follows.
 */
import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {postApiItemSearchShop} from '@/api/item/shop'
import type {ShopQuery} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {shopsAround} from '@/components/shop/nearby'
import {ShopCard, ShopHorizontal} from '@/components/shop/shop-cards'
import {themes} from '@/constants/themes'
import {RowSkeletons} from '@/design/blocks/row-skeletons'
import {SectionHeader} from '@/design/blocks/section-header'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {Text} from '@/kit/text'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {contentWidth} from '@/utils/scale'
import {styles} from './style'

export interface Settings {
  titleWords: string
  titlePicUrl: Picture
  /** "0" makes rows, and anything else two columns. */
  listStyle: Numeric
  /** "0" shows the nearest shops, and "1" those of `ids`. */
  dataSource: Numeric
  ids: ShopQuery['ids']
}

/**
 * Both the size of the request and the limit above which the link to the search appears. There is
 * no loading of a second page here.
 */
const PAGE_SIZE = 20

/**
 * Chosen ids are requested even without a position, and without paging. The nearest shops need
 * both coordinates, and a missing or zero one gives no query. So does any other `dataSource`.
 */
function queryOf({dataSource, ids}: Partial<Settings>, location: PositionInfo): ShopQuery | undefined {
  if (String(dataSource) === '1') return {ids, ...shopsAround(location)}
  const isNearby = String(dataSource) === '0' && location.longitude && location.latitude
  return isNearby ? {...shopsAround(location), pageSize: PAGE_SIZE, pageNo: 1} : undefined
}

export default function ShopList({designContext: settings}: DesignWidgetProps<Settings>) {
  const {titleWords, titlePicUrl, listStyle, __styles} = settings
  const {location} = useCommonPosition()
  const query = queryOf(settings, location)
  // The null endpoint keeps the request from being sent while there is no query. The empty object
  // only fills the argument.
  const {data, isError, error, refetch} = useAnswer(query ? postApiItemSearchShop : null, query ?? {}, {
    once: 'half-hourly',
  })
  const isRows = String(listStyle) === '0'
  // Two cards and the gap between them fill the content's width exactly.
  const width = (contentWidth(__styles) - themes.$cardGap) / 2

  function list() {
    // Failure and waiting matter only while there is no data. Once an answer is there, its shops
    // stay in view even if a later request fails.
    if (query && data === undefined) {
      if (isError) return <LoadFailed size="small" style={styles.nothing} error={error} onRetry={refetch} />
      // `String` joins an array with commas, so [302, 301] becomes "302,301" and gives 2
      // placeholders, as a comma-separated text would. Without ids the number is unknown, and four
      // are drawn.
      const count = query.ids ? String(query.ids).split(',').length : 4
      if (isRows) return <RowSkeletons count={count} picture={{width: 96, height: 96}} rowStyle={styles.greyRow} />
      return (
        <Skeleton fits style={styles.columns}>
          {range(count).map((place) => (
            <SkeletonBlock key={place} width={width} style={styles.columnShape} />
          ))}
        </Skeleton>
      )
    }
    const shops = data?.data ?? []
    if (!shops.length)
      return <NoData kind="shops" size="small" text={t('design.shopList.emptyText')} style={styles.nothing} />
    if (isRows) {
      return shops.map((shop) => <ShopHorizontal key={shop.id} shop={shop} style={styles.gap} />)
    }
    return (
      <View style={styles.columns}>
        {shops.map((shop) => (
          <ShopCard key={shop.id} shop={shop} style={[styles.gap, {width}]} />
        ))}
      </View>
    )
  }

  return (
    <View>
      <SectionHeader showTitle headerType="image" sectionTitle={titlePicUrl} titleText={titleWords} />
      {list()}
      {!!data && data.total > PAGE_SIZE && <ViewMore {...location} />}
    </View>
  )
}

function ViewMore({longitude, latitude}: PositionInfo) {
  // The search takes the place of the current screen, so going back doesn't return to this list.
  // It receives the same position that the list was based on.
  const search = () =>
    NavigationService.replace('Search', {
      sortType: 'shop',
      siteLongitude: {value: longitude},
      siteLatitude: {value: latitude},
    })
  return (
    <Touchable style={styles.more} onPress={search}>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{t('design.listCarousel.toViewMore')}</Text>
        <Icon type="right" size={12} color={themes.$primaryColor} />
      </View>
    </Touchable>
  )
}
