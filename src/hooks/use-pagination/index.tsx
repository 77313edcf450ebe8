import {useCallback, useEffect, useRef, useState} from 'react'
import type {MessageId} from '@/locales/zh-cn'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {ListFooter} from './list-footer'
import {add, askNext, fail, getRows, hasMore, isOutdated, renew, requestOf, restart, start} from './pages'
import type {List, PageArgs, Paths, RowOf} from './pages'

interface Options<Answer, Args, Path> {
  /** It must stand outside of the component: another function begins the list anew, at page 1. */
  getData: (args: Args) => Promise<Answer | null>
  /** Where an answer has its rows: "data", unless it is a path such as "paging.data". */
  dataPath?: Path
  totalPath?: string
  /** Each return to the screen asks for the rows anew, and leaves the person where they were. */
  isOnShow?: boolean
  /** For a backend that gives no total: there is more for as long as the pages are full. */
  isRestLoadMore?: boolean
  /** What stands below the last row. */
  endText?: MessageId
}

/** What a list starts with, beside the first page of ten rows. */
type Filters<Args> = Omit<Args, keyof PageArgs> & PageArgs
type InitArgs<Args> = {} extends Filters<Args> ? {initArgs?: Filters<Args>} : {initArgs: Filters<Args>}

/**
 * A list that the backend serves page by page; `PagedList` draws it. `loading` is true from the start. Only the newest
 * request counts, and a page that failed is asked for again by `loadMore`. A row whose `id` comes again with the next page
 * shows once.
 */
export function usePagination<Answer extends object, Args extends PageArgs, Path extends string = 'data'>({
  getData,
  initArgs,
  dataPath,
  totalPath = 'total',
  isOnShow = false,
  isRestLoadMore = false,
  endText,
}: Options<Answer, Args, Path> & InitArgs<Args>) {
  const [paths] = useState<Paths>({data: dataPath ?? 'data', total: totalPath})
  const [empty] = useState(() => start<Answer, Args>({pageNo: 1, pageSize: 10, ...initArgs} as Args, paths))
  const [list, setList] = useState(empty)
  const {args, result, status} = list

  const {id: userId} = useCommonData().user
  const [lastUserId, setLastUserId] = useState(userId)
  if (userId !== lastUserId) {
    setLastUserId(userId)
    // Nobody sees the last user's rows.
    if (lastUserId) setList({...empty, args: {...args, pageNo: empty.args.pageNo}})
  }

  const [last, setLast] = useState({getData})
  if (getData !== last.getData) {
    setLast({getData})
    setList((now) => ({...restart(now), isForeign: true}))
  }

  /** Begins again at page 1, which takes the place of all rows. Other filters are laid over the current ones. */
  const reload = useCallback((filters?: Partial<Args>) => setList((now) => restart(now, filters)), [])

  /** Shows what has changed: all rows that are there come anew, in one answer, and the person stays where they are. */
  const refresh = useCallback(() => setList(renew), [])

  const isShown = useIsScreenShownDeferred()
  // Made ready on leaving, so that the return doesn't begin with a request that was left waiting.
  useEffect(() => (isOnShow && isShown ? refresh : undefined), [isOnShow, isShown, refresh])

  const loading = status === 'loading'
  const asked = useRef<Args>(undefined) // each request has arguments of its own
  useEffect(() => {
    // What is sent from a covered page would say that it comes from the one in front.
    if (!isShown || !loading || asked.current === args) return
    asked.current = args
    const update = (change: (list: List<Answer, Args>) => List<Answer, Args>) =>
      setList((now) => (now.args === args ? change(now) : now))
    getData(requestOf(list)).then(
      (answer) => update((now) => add(now, answer, paths)),
      () => update((now) => fail(now, paths)),
    )
  }, [list, args, getData, paths, isShown, loading])

  const loadMore = useCallback(() => {
    setList((now) => {
      const isWanted = now.status === 'failed' || (now.status === 'done' && hasMore(now, paths, isRestLoadMore))
      return isWanted ? askNext(now) : now
    })
  }, [paths, isRestLoadMore])

  // A page that failed, such as for want of a login, is asked for again on the return to the screen.
  useEffect(() => {
    if (isShown) setList((now) => (now.status === 'failed' ? askNext(now) : now))
  }, [isShown])

  const isError = status === 'failed'
  const isMore = hasMore(list, paths, isRestLoadMore)
  const renderFooter = useCallback(
    () => <ListFooter loading={loading} hasMore={isMore} endText={endText} onRetry={isError ? loadMore : undefined} />,
    [loading, isMore, endText, isError, loadMore],
  )

  return {
    /** Of all pages that have come. */
    rows: getRows(result, paths) as RowOf<Answer, Path>[],
    /** The latest answer, with those rows in it. */
    result,
    /** Of the newest request: what the shopper has chosen. Tabs and filters show these. */
    args,
    /** What the rows answer; nothing before the first answer. A row whose look depends on its tab reads these. */
    shownArgs: list.answered,
    /** The rows answer other filters, and stand in until the new ones have come. */
    isOutdated: isOutdated(list),
    loading,
    isError,
    /** The first page was asked for, alone or with others, and hasn't come. */
    lacksFirstPage: list.isFromStart && status !== 'done',
    hasMore: isMore,
    loadMore,
    reload,
    refresh,
    renderFooter,
  }
}
