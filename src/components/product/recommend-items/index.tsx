/*
 * Shows recommended products in rows of two and loads its further pages without waiting for the
 * user to scroll. The outer component turns the place, the store and a user setting into a query
 * and a key, and a changed key mounts a new inner component with an empty list. The inner one
 * collects pages through `usePagination`, while an effect asks for the next page whenever the
 * previous one has ended well. The collected rows are paired and drawn by a `FlowList`.
 */
import {memo, useCallback, useEffect, useMemo} from 'react'
import {View} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import {postApiItemSearchRecommendItem} from '@/api/item/search'
import type {FrontItem, RecommendQuery} from '@/api/item/search'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ProductCard} from '@/components/product/product-card'
import {useCommonPosition} from '@/hooks/use-common-position'
import {usePagination} from '@/hooks/use-pagination'
import {useSame} from '@/hooks/use-same'
import {Text} from '@/kit/text'
import {ExposeView} from '@/services/analytics'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {ROW_HEIGHT, styles} from './style'

interface Props {
  /** Reports presses to the analytics and, with a `nativeID`, also that the section and its cards were seen. */
  isExpose?: boolean
  /**
   * These are spread last, so they replace default parameters of the same name.
   */
  exposeProps?: Record<string, string>
  nativeID?: string
  shopId?: number
  onAdded?: () => void
}

/**
 * With 20 products a page, at most 60 are shown.
 */
const MAX_PAGES = 3

/** Recommended products, for the end of a page that scrolls in a `Scroller`. */
export const RecommendItems = memo(function RecommendItems(props: Props) {
  const {user, changedPosition} = useCommonData()
  const {latitude: lat, longitude: lon} = useCommonPosition().location
  const {shopId} = props
  const query = {inStock: true, districts: changedPosition.districts ?? [], shopId, geoLocation: {lon, lat}}
  // Another place or setting starts a new list, so late answers for the old one are ignored.
  const key = JSON.stringify([query, user.extra?.enableAutoRecommend !== 'false'])
  // `query` is a new object on each render, so only its text in the key tells whether it has
  // changed. The setting is in the key but not in the query.
  return <Recommended key={key} {...props} query={query} />
})

const getPage = async (query: RecommendQuery) => ({data: await postApiItemSearchRecommendItem(query)})

const argsOf = (event: string, own?: Record<string, string>) => ({
  Um_Event_Id: event,
  Um_Key_launchPlanID: '',
  Um_Key_PageName: '',
  ...own,
})

function Recommended({query, isExpose = false, nativeID, ...props}: Props & {query: RecommendQuery}) {
  const {onAdded} = props
  const {rows, args, loading, isError, hasMore, loadMore} = usePagination({
    getData: getPage,
    initArgs: {...query, pageSize: 20},
    hasNoTotal: true,
  })
  // A missing `pageNo` counts as the first page. A failure ends the chain, and so does reaching
  // page 3.
  const wantsMore = !loading && !isError && hasMore && (args.pageNo ?? 1) < MAX_PAGES
  // `wantsMore` turns false while a page loads and true again afterwards, and this change is what
  // runs the effect for the next page.
  useEffect(() => {
    if (wantsMore) loadMore()
  }, [wantsMore, loadMore])

  const pairs = useMemo(() => chunk(rows, 2), [rows])
  // `argsOf` builds a new object each time, which as a dependency would give `renderRow` a new
  // identity on every render.
  const cardArgs = useSame(argsOf('Um_Event_ItemView', props.exposeProps))
  // The index counts through the whole list: row 3, column 1 is product 7. The factor 2 must match
  // the chunk size above.
  const renderRow = useCallback(
    (items: FrontItem[], row: number) => (
      <View style={styles.row}>
        {items.map((item, column) => (
          <ProductCard
            key={`${column} ${item.id}`}
            {...{item, isExpose, onAdded}}
            index={2 * row + column}
            exposeProps={cardArgs}
            wrapperId={nativeID}
            wrapStyle={styles.card}
          />
        ))}
      </View>
    ),
    [isExpose, onAdded, cardArgs, nativeID],
  )

  // Covers the first loading, an empty answer and a failed first page. It must stay below the
  // hooks, which have to run on every render.
  if (!rows.length) return null
  return (
    <ExposeView
      {...{isExpose, nativeID}}
      exposeParams={argsOf('Um_Event_PageExposure', props.exposeProps)}
      style={styles.section}
    >
      <Text role="heading" style={styles.title}>
        {t('common.recommend.mayLike')}
      </Text>
      <FlowList data={pairs} rowHeight={ROW_HEIGHT} renderRow={renderRow} />
    </ExposeView>
  )
}
