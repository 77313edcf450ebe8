import {useImperativeHandle, useLayoutEffect, useRef} from 'react'
import type {ReactElement, ReactNode, RefObject} from 'react'
import {Animated} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import {CommonFlatList} from '@/components/common/common-flat-list'
import type {CommonFlatListProps} from '@/components/common/common-flat-list'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import {createStyle} from '@/utils/style'
import {RenewalContext} from './use-outdated'
import {usePagedView} from './use-paged-view'

type Paged<Row> = Parameters<typeof usePagedView>[0] & {
  rows: readonly Row[]
  error?: unknown
  renderFooter(): ReactElement | null
}

type Given =
  | 'data'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'isOutdated'
  | `List${'Empty' | 'Footer'}Component`

interface Props<Row> extends Omit<CommonFlatListProps<Row>, Given> {
  /** The result of `usePagination`. A page that groups or filters its rows passes `{...list, rows}`. */
  list: Paged<Row>
  empty?: ReactNode
  skeleton?: ReactNode
  size?: NoDataProps['size']
  isRefreshable?: boolean
}

/**
 * When a list loads again, rows above those in sight may have gone. The rows in sight then stay where they are. Otherwise
 * people would scroll past some without seeing them. At its top the list doesn't move, so that new rows show. The
 * library's own way loses the place if the first row in sight has gone, or if as many rows come as before.
 */
function useKeptPlace<Row>({rows, isOutdated}: Paged<Row>, view: RefObject<FlashListRef<Row> | null>) {
  const lastKeys = useRef<string[]>([])
  useLayoutEffect(() => {
    const list = view.current!
    const keys = rows.map((row, index) => list.props.keyExtractor!(row, index))
    const last = lastKeys.current
    lastKeys.current = isOutdated ? [] : keys
    const first = last.length && keys.length && list.getFirstVisibleIndex()
    if (!(first > 0)) return
    const kept = last.findIndex((key, index) => index >= first && keys.includes(key))
    const from = list.getLayout(kept)
    const to = list.getLayout(keys.indexOf(last[kept]!))
    if (!from || !to || from.y === to.y) return
    list.scrollToOffset({offset: list.getAbsoluteLastScrollOffset() + to.y - from.y, animated: false})
  }, [rows, isOutdated, view])
}

const styles = createStyle({fill: {flex: 1}, face: {flexGrow: 1}})

/**
 * Shows a paged list as loading, failed, empty or full, with pull to refresh and a retry for a page that failed. It
 * fills its parent. While the rows for other filters load, the old rows can't be pressed. All other props go to the
 * list. A `ListHeaderComponent` shows in every state.
 */
export function PagedList<Row>({list, empty = <NoData />, skeleton = <Skeleton />, ref, style, ...given}: Props<Row>) {
  const {size, isRefreshable = true, ...props} = given
  const {rows} = list
  const isFull = rows.length > 0
  const view = useRef<FlashListRef<Row>>(null)
  useImperativeHandle(ref, () => view.current!)
  const scrollToTop = () => view.current?.scrollToOffset({offset: 0, animated: false})
  const {face, opacity, refreshControl, onEndReached} = usePagedView(list, isFull, scrollToTop)
  useKeptPlace(list, view)

  const faces = {
    full: null,
    failed: <LoadFailed size={size} error={list.error} onRetry={() => list.reload()} />,
    empty,
    loading: skeleton,
  }
  return (
    <Animated.View style={[styles.fill, {opacity}, style]}>
      <RenewalContext value={!list.error}>
        <CommonFlatList
          {...props}
          ref={view}
          data={rows}
          isOutdated={list.isOutdated}
          contentContainerStyle={[!isFull && styles.face, props.contentContainerStyle]}
          ListEmptyComponent={<>{faces[face]}</>}
          ListFooterComponent={isFull ? list.renderFooter() : null}
          onEndReached={onEndReached}
          refreshControl={isRefreshable ? refreshControl : undefined}
        />
      </RenewalContext>
    </Animated.View>
  )
}
