import {createContext, use, useImperativeHandle, useRef} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Animated, View} from 'react-native'
import type {ViewProps} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import {CommonFlatList} from '@/components/common/common-flat-list'
import type {CommonFlatListProps} from '@/components/common/common-flat-list'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import {outOfReach} from '@/kit/out-of-reach'
import {createStyle} from '@/utils/style'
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
  | `List${'Empty' | 'Footer'}Component`

interface Props<Row> extends Omit<CommonFlatListProps<Row>, Given> {
  /** The result of `usePagination`. A page that groups or filters its rows passes `{...list, rows}`. */
  list: Paged<Row>
  empty?: ReactNode
  skeleton?: ReactNode
  size?: NoDataProps['size']
  isRefreshable?: boolean
}

const styles = createStyle({fill: {flex: 1}, face: {flexGrow: 1}})

const OutdatedContext = createContext(false)

/** The view around a row. When the list becomes outdated, only this view redraws, and not the row. */
const Cell = (props: ViewProps) => <View {...props} {...outOfReach(use(OutdatedContext))} />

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

  const faces = {
    full: null,
    failed: <LoadFailed size={size} error={list.error} onRetry={() => list.reload()} />,
    empty,
    loading: skeleton,
  }
  return (
    <Animated.View style={[styles.fill, {opacity}, style]}>
      <OutdatedContext value={list.isOutdated}>
        <CommonFlatList
          keyboardShouldPersistTaps="handled"
          {...props}
          ref={view}
          data={rows}
          CellRendererComponent={Cell}
          contentContainerStyle={[!isFull && styles.face, props.contentContainerStyle]}
          ListEmptyComponent={<>{faces[face]}</>}
          ListFooterComponent={isFull ? list.renderFooter() : null}
          onEndReached={onEndReached}
          refreshControl={isRefreshable ? refreshControl : undefined}
        />
      </OutdatedContext>
    </Animated.View>
  )
}
