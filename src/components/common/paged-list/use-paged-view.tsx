import {useEffect, useState} from 'react'
import {themes} from '@/constants/themes'
import {useFade} from '@/kit/use-fade'
import {PullToRefresh} from '@/platform/pull-to-refresh'
import {t} from '@/services/intl'

interface Paged {
  shownArgs: object | undefined
  isOutdated: boolean
  loading: boolean
  isError: boolean
  lacksFirstPage: boolean
  loadMore(): void
  reload(): void
}

/**
 * The state of a list of `usePagination`, for a list that shares its scrolling view with others. Any other list takes
 * `PagedList`, which does all of this. While the rows are outdated, put them `outOfReach`. `isFull` says whether there
 * are rows to show, even if they are only those of the last filters.
 */
export function usePagedView(list: Paged, isFull: boolean, scrollToTop: () => void) {
  const {isOutdated, lacksFirstPage} = list
  const opacity = useFade(isFull && isOutdated)
  useEffect(() => {
    if (isOutdated) scrollToTop()
  }, [isOutdated])

  // While the first page loads, the end of the old rows must not request more. Without `onEndReached` the list also
  // forgets that it has reported its end, so it does so again if the new rows are the same.
  return {
    face: isFull ? 'full' : faceWithoutRows(list),
    opacity,
    refreshControl: usePull(list),
    onEndReached: isFull && !lacksFirstPage ? list.loadMore : undefined,
  } as const
}

function faceWithoutRows({isError, shownArgs, isOutdated}: Paged) {
  if (isError) return 'failed'
  // A list that is known to be empty stays empty while it is requested again.
  return shownArgs && !isOutdated ? 'empty' : 'loading'
}

function usePull({loading, reload}: Paged) {
  const [isPulled, setPulled] = useState(false)
  if (isPulled && !loading) setPulled(false)
  const pull = () => {
    reload()
    setPulled(true)
  }
  return (
    <PullToRefresh
      refreshing={isPulled}
      onRefresh={pull}
      colors={[themes.$primaryColor]}
      title={isPulled ? t('common.list.loading') : t('common.list.pullDown')}
    />
  )
}
