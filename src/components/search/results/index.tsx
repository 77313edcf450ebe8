/*
 * Shows what a search found: products, shops or referral cards, in one or two columns. The rows
 * from `useSearch` are cut into lines, and `FlowList` draws one line at a time. `usePagedView`
 * decides between the list and the views for loading, failure and no results. While a reload runs,
 * `shownArgs` and `args` can differ: the cards follow the former, because they must fit the rows
 * that are on the screen.
 */
import {useCallback, useMemo, useRef} from 'react'
import {Animated, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import type {FrontItem} from '@/api/item/search'
import type {ShopRecord} from '@/api/item/shop'
import {LoadFailed} from '@/components/common/load-failed'
import {usePagedView} from '@/components/common/paged-list/use-paged-view'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import {Skeleton} from '@/components/common/skeleton'
import {openItem} from '@/components/product/card-parts/open-item'
import {ProductCard} from '@/components/product/product-card'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {ReferralCard} from '@/components/product/referral-card'
import {RecommendItems} from '@/components/product/recommend-items'
import {ShopCard, ShopHorizontal} from '@/components/shop/shop-cards'
import {ACTIVITY_STYLE_MAP} from '@/constants/campaign'
import {outOfReach} from '@/kit/out-of-reach'
import {useSearch} from '../context'
import type {SearchArgs, SearchRow} from '../context'
import {useGatherParams, useSearchParams} from '../params'
import {SearchEmpty} from './search-empty'
import {SkuCart} from './sku-cart'
import {ROW_HEIGHTS, styles} from './style'

interface Props {
  itemCols: 1 | 2
  /** Called after a card's button has put goods for a campaign into the cart. */
  onAdded?: (() => void) | undefined
}

/**
 * Without arguments the answer is false, so the page then counts as one of products.
 */
const areShops = (args: SearchArgs | undefined) => args?.sortType === 'shop'

/** The results, with recommendations below them. The list fills its parent and scrolls. */
export function SearchResults({itemCols, onAdded}: Props) {
  const search = useSearch()
  const {rows, args, shownArgs, isOutdated, hasMore, isInternal, isDistribution} = search
  const isShops = areShops(shownArgs)
  // Referral cards take the whole width, whatever the shopper chose in the bar.
  const columns = isDistribution ? 1 : itemCols
  // Five rows in two columns become lines of 2, 2 and 1. The memo keeps the same array until the
  // rows or columns change.
  const lines = useMemo(() => chunk(rows, columns), [rows, columns])

  // Old rows stay until new ones come, except when products replace shops, or shops products.
  const isFull = rows.length > 0 && (!isOutdated || isShops === areShops(args))
  // Empty while a skeleton or a message stands in for the list, hence the `?.` below.
  const view = useRef<ScrollViewInstance>(null)
  const scrollToTop = () => view.current?.scrollTo({y: 0, animated: false})
  const {face, opacity, refreshControl, onEndReached} = usePagedView(search, isFull, scrollToTop)

  const renderButton = useCartButton(onAdded)
  const {from} = useSearchParams()
  const isByBarcode = !!shownArgs?.barcode
  // An odd last line gets an empty half beside its card. The function stays the same between
  // renders unless something that the cards show or do has changed, so whatever a card newly needs
  // must join the dependencies.
  const renderLine = useCallback(
    (line: SearchRow[]) => (
      <View style={styles.row}>
        {line.map((row, index) => {
          // The index keeps the keys apart if one id occurs twice in a line.
          const key = `${index} ${row.id}`
          return isShops ? (
            <Shop key={key} shop={row as ShopRecord} columns={columns} />
          ) : isDistribution ? (
            <View key={key} style={styles.whole}>
              <ReferralCard item={row as FrontItem} />
            </View>
          ) : (
            <Product key={key} item={row as FrontItem} {...{columns, from, renderButton, isByBarcode}} />
          )
        })}
        {line.length < columns && <View style={styles.half} />}
      </View>
    ),
    [isShops, columns, isDistribution, from, renderButton, isByBarcode],
  )

  // These returns must stay below all the hooks, which have to run in the same order at each
  // render.
  if (face === 'failed') return <LoadFailed error={search.error} onRetry={() => search.reload()} />
  if (face === 'empty') return <SearchEmpty isShops={isShops} />
  // The skeleton has as many columns as the list that will replace it.
  if (face === 'loading') return <Skeleton kind={columns === 2 ? 'grid' : 'products'} />
  // The row height depends on the kind of result and on the columns. When either changes, the key
  // changes too, for example from 'false 2' to 'true 2', and a new `FlowList` is mounted instead
  // of one that goes on with the old heights. `outOfReach` wraps the list alone, so the footer and
  // the recommendations aren't affected by outdated rows.
  return (
    <Animated.View style={[styles.fill, {opacity}]}>
      <Scroller ref={view} refreshControl={refreshControl} contentContainerStyle={styles.list}>
        <View {...outOfReach(isOutdated)}>
          <FlowList
            key={`${isShops} ${columns}`}
            data={lines}
            renderRow={renderLine}
            rowHeight={ROW_HEIGHTS[isShops ? 'shops' : 'products'][columns]}
            onEndReached={onEndReached}
          />
        </View>
        {search.renderFooter()}
        {!hasMore && !isInternal && <RecommendItems isExpose nativeID="search-recommend" onAdded={onAdded} />}
      </Scroller>
    </Animated.View>
  )
}

/** The cards have a cart button only while the buyer adds goods for a campaign. */
function useCartButton(onAdded: Props['onAdded']) {
  const {campaignId} = useSearchParams()
  // After a reload of the page, `activityType` is still known, because `useGatherParams` derives
  // it from `campaignGroupType`.
  const {activityType, campaignGroupType} = useGatherParams()
  // `renderLine` depends on this function. Without the memo, each render would make a new one, and
  // with it a new `renderLine`.
  return useMemo(() => {
    if (!campaignId || activityType !== ACTIVITY_STYLE_MAP.GATHER_ORDER) return
    const campaign = {id: campaignId, groupType: campaignGroupType}
    return (item: FrontItem) => <SkuCart {...{item, campaign, onAdded}} />
  }, [campaignId, activityType, campaignGroupType, onAdded])
}

interface ProductProps {
  item: FrontItem
  columns: 1 | 2
  from: string | undefined
  /**
   * Undefined unless the buyer adds goods for a campaign.
   */
  renderButton: ((item: FrontItem) => React.ReactNode) | undefined
  /** Each item was found by the code of its `defaultSkuId`. */
  isByBarcode: boolean
}

function Product({item, columns, from, renderButton, isByBarcode}: ProductProps) {
  // After a search by barcode, the product opens at the very pack whose code was searched.
  // Otherwise the card gets no handler from here.
  const onPress = isByBarcode ? () => openItem(item, {from, skuId: item.defaultSkuId ?? undefined}) : undefined
  const common = {item, renderButton, onPress, isShowShopName: true, showPromotionTag: true}
  // `ProductCard` takes its width as a style, while the horizontal card gets it from a `View`
  // around it.
  if (columns === 2) return <ProductCard {...common} from={from} wrapStyle={styles.half} />
  return (
    <View style={styles.whole}>
      <ProductHorizontal {...common} />
    </View>
  )
}

/**
 * Both shop cards accept a style, so neither needs a `View` around it.
 */
const Shop = ({shop, columns}: {shop: ShopRecord; columns: 1 | 2}) =>
  columns === 2 ? <ShopCard shop={shop} style={styles.half} /> : <ShopHorizontal shop={shop} style={styles.whole} />
