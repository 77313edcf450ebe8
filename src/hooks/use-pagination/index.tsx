import {useCallback, useEffect, useState} from 'react'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShown} from '@/services/navigation'
import {ListFooter} from './list-footer'
import {ListHeader} from './list-header'
import {add, fail, getNextArgs, hasMore, hasRows, start} from './pages'
import type {List, PageArgs, Paths} from './pages'

interface Options<Answer, Args> {
  /** It must stand outside of the component: a function made while drawing would be asked again and again. */
  getData: (args: Args) => Promise<Answer>
  /** Where an answer has its rows: "data", unless it is a path such as "paging.data". */
  dataPath?: string
  totalPath?: string
  /** Asks again on each return to the screen. */
  isOnShow?: boolean
  /** For a backend that gives no total: there is more for as long as the pages are full. */
  isRestLoadMore?: boolean
}

/** What a list starts with, beside the first page of ten rows. */
type Filters<Args> = Omit<Args, keyof PageArgs> & PageArgs
type InitArgs<Args> = {} extends Filters<Args> ? {initArgs?: Filters<Args>} : {initArgs: Filters<Args>}

/**
 * A list that the backend serves page by page. `result` is its latest answer, with the rows of all pages; `loading` is
 * true from the start. Only the newest request counts, and a page that failed is asked for again by `loadMore`.
 */
export function usePagination<Answer extends object, Args extends PageArgs>({
  getData,
  initArgs,
  dataPath = 'data',
  totalPath = 'total',
  isOnShow = false,
  isRestLoadMore = false,
}: Options<Answer, Args> & InitArgs<Args>) {
  const [paths] = useState<Paths>({data: dataPath, total: totalPath})
  const [empty] = useState(() => start<Answer, Args>({pageNo: 1, pageSize: 10, ...initArgs} as Args, paths))
  const [list, setList] = useState(empty)
  const {args, result, status} = list

  const {id: userId} = useCommonData().user
  const [lastUserId, setLastUserId] = useState(userId)
  if (userId !== lastUserId) {
    setLastUserId(userId)
    // Nobody sees the last user's rows, and what failed for want of a login comes after it.
    if (lastUserId || status === 'failed') setList({...empty, args: {...args, pageNo: empty.args.pageNo}})
  }

  const isAsking = useIsScreenShown() || !isOnShow
  useEffect(() => {
    if (!isAsking) return
    let isNewest = true
    const update = (change: (list: List<Answer, Args>) => List<Answer, Args>) => {
      if (isNewest) setList((now) => (now.args === args ? change(now) : now))
    }
    update((now) => (now.status === 'loading' ? now : {...now, status: 'loading'}))
    getData(args).then(
      (answer) => update((now) => add(now, answer, paths)),
      () => update((now) => fail(now, paths)),
    )
    return () => {
      isNewest = false
    }
  }, [args, getData, paths, isAsking])

  const loadMore = useCallback(() => {
    setList((now) => {
      const isWanted = now.status === 'failed' || (now.status === 'done' && hasMore(now, paths, isRestLoadMore))
      return isWanted ? {...now, args: getNextArgs(now), status: 'loading'} : now
    })
  }, [paths, isRestLoadMore])

  /** "init" begins anew, without filters. Anything else repeats the latest request: that's one page, not the whole list. */
  const refresh = useCallback(
    (how?: unknown) => {
      setList((now) => {
        const from = how === 'init' ? empty : now
        return {...from, args: {...from.args}, status: 'loading'}
      })
    },
    [empty],
  )

  /** Other filters begin at page 1: say so. The old rows stay until the new ones have come. */
  const setArgs = useCallback((change: Args | ((now: Args) => Args)) => {
    setList((now) => {
      const changed = typeof change === 'function' ? change(now.args) : change
      return changed === now.args ? now : {...now, args: changed, status: 'loading'}
    })
  }, [])

  const loading = status === 'loading'
  const isError = status === 'failed'
  const isMore = hasMore(list, paths, isRestLoadMore)
  const isFilled = hasRows(list, paths)
  const renderHeader = useCallback(() => <ListHeader loading={loading} showLoading={isFilled} />, [loading, isFilled])
  const renderFooter = useCallback(
    () => <ListFooter loading={loading} hasMore={isMore} onRetry={isError ? loadMore : undefined} />,
    [loading, isMore, isError, loadMore],
  )

  return {result, args, loading, isError, hasMore: isMore, loadMore, refresh, setArgs, renderHeader, renderFooter}
}
