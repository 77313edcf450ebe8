import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Animated} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import {CommonFlatList} from '@/components/common/common-flat-list'
import type {CommonFlatListProps} from '@/components/common/common-flat-list'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import {themes} from '@/constants/themes'
import {useFade} from '@/hooks/use-fade'
import {PullToRefresh} from '@/platform/pull-to-refresh'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

interface Paged<Row> {
  rows: readonly Row[]
  args: {pageNo?: number}
  shownArgs: object | undefined
  isOutdated: boolean
  loading: boolean
  isError: boolean
  loadMore(): void
  reload(): void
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
  /** From `usePagination`. A page that groups its rows, or leaves some out, gives `{...list, rows}`. */
  list: Paged<Row>
  empty?: ReactNode
  skeleton?: ReactNode
  /** Of the failed face: "small" in a part of a page. */
  size?: NoDataProps['size']
  /** False where a pull means something else. */
  isRefreshable?: boolean
}

const styles = createStyle({fill: {flex: 1}, face: {flexGrow: 1}})

/**
 * The four faces of a paged list, with pull to refresh, the footer, and the retry of a page that failed. It fills its
 * parent. All other props are the list's (`numColumns`, `masonry`, `ListHeaderComponent`); a header stays in every face.
 */
export function PagedList<Row>({list, empty = <NoData />, skeleton = <Skeleton />, ref, style, ...given}: Props<Row>) {
  const {size, isRefreshable = true, ...props} = given
  const {rows, loading, isOutdated} = list
  const isFull = rows.length > 0
  // Until page 1 has come the end is that of the old rows. The new ones have their own, even if they are the same.
  const lacksFirstPage = list.args.pageNo === 1 && (loading || list.isError)
  const opacity = useFade(isFull && isOutdated)

  const view = useRef<FlashListRef<Row>>(null)
  useImperativeHandle(ref, () => view.current!)
  useEffect(() => {
    if (isOutdated) view.current?.scrollToOffset({offset: 0, animated: false})
  }, [isOutdated])

  const [isPulled, setPulled] = useState(false)
  if (isPulled && !loading) setPulled(false)
  const onPull = () => {
    list.reload()
    setPulled(true)
  }

  const face = () => {
    if (list.isError) return <LoadFailed size={size} onRetry={() => list.reload()} />
    // A list that is known to be empty stays so while it is asked again.
    return list.shownArgs && !isOutdated ? empty : skeleton
  }

  return (
    <Animated.View style={[styles.fill, {opacity}, style]}>
      <CommonFlatList
        keyboardShouldPersistTaps="handled"
        {...props}
        ref={view}
        data={rows}
        contentContainerStyle={[!isFull && styles.face, props.contentContainerStyle]}
        ListEmptyComponent={isFull ? null : <>{face()}</>}
        ListFooterComponent={isFull ? list.renderFooter() : null}
        onEndReached={isFull && !lacksFirstPage ? list.loadMore : undefined}
        refreshControl={
          isRefreshable ? (
            <PullToRefresh
              refreshing={isPulled}
              onRefresh={onPull}
              colors={[themes.$primaryColor]}
              title={isPulled ? t('common.list.loading') : '下拉刷新'}
            />
          ) : undefined
        }
      />
    </Animated.View>
  )
}
