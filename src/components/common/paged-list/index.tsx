import {useImperativeHandle, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Animated} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import {CommonFlatList} from '@/components/common/common-flat-list'
import type {CommonFlatListProps} from '@/components/common/common-flat-list'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {createStyle} from '@/utils/style'
import {RenewalContext} from './use-outdated'
import {usePagedView} from './use-paged-view'

type Paged<Row> = Parameters<typeof usePagedView>[0] & {
  rows: readonly Row[]
  args: PageArgs
  shownArgs: PageArgs | undefined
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

const KEEP_PLACE = {maintainVisibleContentPosition: {disabled: false}}

/**
 * When a further page comes, rows above may be found to have gone. Then those in sight stay where they are. Otherwise
 * the person would scroll past some without seeing them.
 */
function useKeptPlace({loading, args, shownArgs}: Paged<unknown>) {
  const isFurtherPage = !!shownArgs && (args.pageNo ?? 1) > (shownArgs.pageNo ?? 1)
  const [isKept, setKept] = useState(false)
  if (loading && isKept !== isFurtherPage) setKept(isFurtherPage)
  return isKept && KEEP_PLACE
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
  const place = useKeptPlace(list)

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
          keyboardShouldPersistTaps="handled"
          {...place}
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
