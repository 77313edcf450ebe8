/*
 * Turns the products, articles and videos of a designed page into one mixed flow of two columns.
 * WaterFlow gathers the sources and drops incomplete elements. While products are still on their
 * way it shows grey rows, and afterwards it hands the sources to Flow. Flow gets its cells from
 * useRandomPagination, pairs them into rows and asks for the next page when the end of the list is
 * reached. All kinds of cells take their size from the same style module, because the list works
 * with one fixed row height.
 */
import {useMemo} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import {range} from 'es-toolkit/math/range'
import type {ArticleRecord} from '@/api/item/article'
import {ArticleItem} from '@/components/article/article-item'
import {LoadFailed} from '@/components/common/load-failed'
import {FlowList} from '@/components/common/scroller/flow-list'
import {Skeleton} from '@/components/common/skeleton'
import {ProductCard} from '@/components/product/product-card'
import {ItemSkeleton} from '@/components/product/product-card/item-skeleton'
import {countOr, listOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {PickedSettings} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {useSame} from '@/hooks/use-same'
import {Text} from '@/kit/text'
import {later} from '@/platform/later'
import {t} from '@/services/intl'
import {WaterFlowHeader} from './header'
import type {FlowHeaderSettings} from './header'
import {productSizeIn, ROW_HEIGHT, styles} from './style'
import {useRandomPagination} from './use-random-pagination'
import type {Cell, FlowSources, FlowVideo} from './use-random-pagination'

interface Settings extends FlowHeaderSettings, PickedSettings {
  /** With "NONE", there are no products. */
  type: string
  /** `idsStr` is ignored if this list is empty. */
  itemList: unknown[]
  videoList: FlowVideo[]
  /** The number of elements on a page. */
  itemSize: Numeric
}

/**
 * The articles come either as a bare list or wrapped in an object, and WaterFlow reads both.
 */
interface Data {
  articleData?: ArticleRecord[] | {data?: ArticleRecord[]} | null
}

/** Products, articles and videos, mixed in two columns that grow as the shopper scrolls. */
export default function WaterFlow({designContext, serviceDatas, shopInfo}: DesignWidgetProps<Settings, Data>) {
  const {type, idsStr, itemList, videoList, itemSize} = designContext
  // The spread has to come first, so that the `idsStr` chosen here replaces the one from the
  // settings. An empty object asks for no products at all.
  const picked = type === 'NONE' ? {} : {...designContext, idsStr: itemList?.length ? idsStr : undefined}
  const {items, skeletons, isError, error, refetch} = usePickedItems(picked, shopInfo)
  const articleData = serviceDatas._DATA_?.articleData

  // Elements without these fields would leave a hole.
  const sources = useSame<FlowSources>({
    products: items.filter(({itemId}) => itemId),
    articles: listOf(Array.isArray(articleData) ? articleData : articleData?.data).filter((one) => one.articleType),
    videos: listOf(videoList).filter((one) => one.src && one.videoFrame),
  })
  // The memo in useRandomPagination depends on the identity of `sources`. A new object on each
  // render would make it number all cells and compare its order again each time.
  const {products, articles, videos} = sources
  // This has to be at least 1. With 0, buildPages would take nothing from its stacks and never
  // end.
  const size = countOr(itemSize, 10)

  // This needs all three lists to be empty. If products have failed but there are articles or
  // videos, the flow is drawn and offers the retry below them.
  if (!skeletons && !products.length && !articles.length && !videos.length) {
    return isError ? <LoadFailed size="small" error={error} onRetry={refetch} /> : <View style={styles.empty} />
  }
  return (
    <>
      <WaterFlowHeader {...designContext} />
      {/* The first page waits for all products. Otherwise it would be mixed again while the shopper looks at it. */}
      {skeletons ? (
        <GreyRows cells={Math.min(skeletons + articles.length + videos.length, size)} />
      ) : (
        <Flow {...{sources, size}} onRetry={isError && !products.length ? refetch : undefined} />
      )}
    </>
  )
}

interface FlowProps {
  /**
   * The paging is compared with the old one whenever this becomes another object.
   */
  sources: FlowSources
  /** The number of elements on a page. */
  size: number
  /**
   * It is set only if the products failed and none is there. Flow offers it after the last page,
   * in place of the words that nothing more will come.
   */
  onRetry: (() => void) | undefined
}

function Flow({sources, size, onRetry}: FlowProps) {
  const {cells, hasMore, loadMore} = useRandomPagination(sources, size)
  // Rows are made from all shown cells, not page by page. With a page size of 7, the fourth row
  // has one cell at first, and the next page fills its free place.
  const rows = useMemo(() => chunk(cells, 2), [cells])
  return (
    <>
      <FlowList data={rows} renderRow={drawRow} itemsOf={itemsOf} rowHeight={ROW_HEIGHT} onEndReached={loadMore} />
      {onRetry && !hasMore ? (
        <ListFooter onRetry={onRetry} />
      ) : (
        <Text style={styles.footer}>
          {t(hasMore ? 'distribution.mySubordinate.scrollForMore' : 'distribution.mySubordinate.noMore')}
        </Text>
      )}
    </>
  )
}

/**
 * Five cells give the places 0 to 4, in rows with the keys 0, 2 and 4. The caller allows no more
 * cells than one page has.
 */
const GreyRows = ({cells}: {cells: number}) => (
  <Skeleton fits style={styles.greyRows}>
    {chunk(range(cells), 2).map((row) => (
      <View key={row[0]} style={styles.row}>
        {row.map((place) => (
          <ItemSkeleton key={place} itemInLine="2" wrapStyle={styles.cell} />
        ))}
      </View>
    ))}
  </Skeleton>
)

/**
 * Tells the list what a row holds. A product's fields are laid flat, and the cell's key comes last
 * so that it wins over a `key` of the product itself.
 */
const itemsOf = (row: Cell[]) => row.map((cell) => ('product' in cell ? {...cell.product, key: cell.key} : cell))

/**
 * A single cell gets an empty partner. Cells shrink only if two of them don't fit, so in a narrow
 * window a lone card would be wider than those above it.
 */
const drawRow = (row: Cell[]) => (
  <View style={styles.row}>
    {row.map(drawCell)}
    {row.length === 1 && <View style={styles.cell} />}
  </View>
)

const drawCell = (cell: Cell) =>
  'product' in cell ? (
    <ProductCard key={cell.key} item={cell.product} wrapStyle={styles.cell} />
  ) : (
    <OtherCard key={cell.key} cell={cell} />
  )

/**
 * It stands in for the video card both while its code loads and if that fails. It has the same
 * minimum height, so the row doesn't jump.
 */
const BlackTile = ({height}: {height: number}) => <View style={[styles.cell, styles.video, {minHeight: height}]} />
const VideoCard = later(() => import('./video-card'), {loading: BlackTile, failed: BlackTile})

/** An article or a video. It is as high as a product, so that no row has a hole. */
function OtherCard({cell}: {cell: Exclude<Cell, {product: unknown}>}) {
  // The hook draws the card again when the window changes, for example when a phone is folded.
  const {width, height} = productSizeIn(useWindowDimensions().width)
  if ('video' in cell) return <VideoCard item={cell.video} {...{width, height}} />
  // The cover is a square as wide as the column. What remains of the height is left for the words.
  const coverSize = {width, height: width}
  return (
    <ArticleItem item={cell.article} isSimple coverSize={coverSize} wrapStyle={[styles.cell, {minHeight: height}]} />
  )
}
