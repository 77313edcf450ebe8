import {useEffect, useState} from 'react'
import {themes} from '@/constants/themes'
import {useFade} from '@/hooks/use-fade'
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
 * How a view shows the list of `usePagination`. `PagedList` does all of it; this is for a list that shares its view with
 * others. While its rows are outdated, it puts them `outOfReach`. `isFull`: there are rows to show, if only those of the
 * last filters.
 */
export function usePagedView(list: Paged, isFull: boolean, scrollToTop: () => void) {
  const {isOutdated, lacksFirstPage} = list
  const opacity = useFade(isFull && isOutdated)
  useEffect(() => {
    if (isOutdated) scrollToTop()
  }, [isOutdated])

  // Until page 1 has come the end is that of the old rows. The new ones have their own, even if they are the same.
  return {
    face: isFull ? 'full' : faceWithoutRows(list),
    opacity,
    refreshControl: usePull(list),
    onEndReached: isFull && !lacksFirstPage ? list.loadMore : undefined,
  } as const
}

function faceWithoutRows({isError, shownArgs, isOutdated}: Paged) {
  if (isError) return 'failed'
  // A list that is known to be empty stays so while it is asked again.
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
