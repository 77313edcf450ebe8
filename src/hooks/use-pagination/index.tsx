import {useCallback, useEffect, useRef, useState} from 'react'
import {askAgainIfLost, withOptionsOfNow} from '@/api/request'
import type {MessageId} from '@/locales/zh-cn'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {useReadAgain} from '../use-read-again'
import {useTellFailure} from '../use-tell-failure'
import {ListFooter} from './list-footer'
import {
  add,
  askNext,
  fail,
  getRows,
  hasLastPage,
  hasMore,
  isLast,
  isOutdated,
  renew,
  repeat,
  requestsOf,
  restart,
  start,
  toPage,
} from './pages'
import type {List, PageArgs, Paths, RowOf} from './pages'

interface Options<Answer, Args, Path> {
  /** Define this function outside of the component: with a new function, the list starts again at page 1. */
  getData: (args: Args) => Promise<Answer | null>
  /** The path to the rows in an answer, such as "paging.data". The default is "data". */
  dataPath?: Path
  totalPath?: string
  /** Asks for the rows again on each return to the screen, and keeps the scroll position. */
  refreshOnReturn?: boolean
  /** Asks on every return to the app, and not only after a long time. */
  isLive?: boolean
  /** For a backend that gives no total: a full page means that another one may follow. */
  hasNoTotal?: boolean
  endText?: MessageId
}

type Filters<Args> = Omit<Args, keyof PageArgs> & PageArgs
type InitArgs<Args> = {} extends Filters<Args> ? {initArgs?: Filters<Args>} : {initArgs: Filters<Args>}

/**
 * A list that the backend serves page by page; `PagedList` draws it. `loading` is true from the start. Only the newest
 * request counts, and `loadMore` asks again for a page that failed. A row whose `id` comes again with the next page is
 * shown once. Later values of `initArgs` are ignored: pass a changed filter to `reload`.
 */
export function usePagination<Answer extends object, Args extends PageArgs, Path extends string = 'data'>({
  getData,
  initArgs,
  dataPath,
  totalPath = 'total',
  refreshOnReturn = false,
  isLive = false,
  hasNoTotal = false,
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
    // The next user must not see the last user's rows.
    if (lastUserId) setList({...empty, args: {...args, pageNo: empty.args.pageNo}})
  }

  const [last, setLast] = useState({getData})
  if (getData !== last.getData) {
    setLast({getData})
    setList((now) => ({...restart(now), isForeign: true}))
  }

  /** Starts again at page 1, which replaces all rows. `filters` are merged into the current ones. */
  const reload = useCallback((filters?: Partial<Args>) => setList((now) => restart(now, filters)), [])

  /** Asks again for all rows that are shown, and keeps the scroll position. The old rows stay until all have come. */
  const refresh = useCallback(() => setList(renew), [])

  const isShown = useIsScreenShownDeferred()
  // The refresh is prepared on leaving and sent on the return, in place of any request that was left waiting.
  useEffect(() => (refreshOnReturn && isShown ? refresh : undefined), [refreshOnReturn, isShown, refresh])

  const loading = status === 'loading'
  /** The request whose answer counts. Each one has `args` of its own. */
  const asked = useRef<{args: Args}>(undefined)
  // An answer that comes while the list is covered is dropped, and the return asks again: the person may have signed in
  // meanwhile.
  useEffect(() => () => void (asked.current = undefined), [isShown])
  const ask = useCallback(
    async (next: List<Answer, Args>, onFail: (error: unknown) => List<Answer, Args>) => {
      const mark = (asked.current = {args: next.args})
      const getPage = withOptionsOfNow(getData, {failsOnPage: true})
      const update = (changed: List<Answer, Args>) => setList((now) => (now.args === next.args ? changed : now))
      const answers: (Answer | null)[] = []
      try {
        for (const request of requestsOf(next)) {
          const isWanted = () => !!next.answered && asked.current === mark
          const answer = toPage(await askAgainIfLost(() => getPage(request), isWanted), paths)
          if (asked.current !== mark) return
          answers.push(answer)
          if (isLast(answer, request, paths)) break
        }
        update(add(next, answers, paths))
      } catch (error) {
        if (asked.current === mark) update(onFail(error))
      }
    },
    [getData, paths],
  )
  useEffect(() => {
    // Requests name the page in front as their origin, so a covered page has to wait.
    if (isShown && loading && asked.current?.args !== args) void ask(list, (error) => fail(list, error, paths))
  }, [list, args, ask, paths, isShown, loading])
  useReadAgain(() => {
    const next = renew(list)
    setList(next)
    return ask(next, () => list)
  }, isLive)

  const loadMore = useCallback(() => {
    setList((now) => {
      if (now.status === 'loading') return now
      if (!hasLastPage(now)) return repeat(now)
      return hasMore(now, paths, hasNoTotal) ? askNext(now) : now
    })
  }, [paths, hasNoTotal])
  const retry = useCallback(() => setList((now) => (now.status === 'failed' ? repeat(now) : now)), [])

  // The return to the screen repeats a failed request: the person may have logged in meanwhile.
  useEffect(() => {
    if (isShown) retry()
  }, [isShown, retry])

  const {error} = list
  useTellFailure(error)

  const isError = status === 'failed'
  const isMore = hasMore(list, paths, hasNoTotal)
  const renderFooter = useCallback(
    () => <ListFooter loading={loading} hasMore={isMore} endText={endText} onRetry={isError ? retry : undefined} />,
    [loading, isMore, endText, isError, retry],
  )

  return {
    rows: getRows(result, paths) as RowOf<Answer, Path>[],
    /** The latest answer, with the rows of all pages in it. */
    result,
    /** The arguments of the newest request, which are what the shopper has chosen. Tabs and filters show these. */
    args,
    /**
     * The arguments that the shown rows belong to, or undefined before the first answer. Read these for rows whose look
     * depends on the tab.
     */
    shownArgs: list.answered,
    /** Whether the rows belong to earlier filters, and stay only until the new rows have come. */
    isOutdated: isOutdated(list),
    loading,
    isError,
    /** For `LoadFailed`, which gives the reason. */
    error,
    /** Whether the first page is still missing, because its request is under way or has failed. */
    lacksFirstPage: list.isFromStart && status !== 'done',
    hasMore: isMore,
    loadMore,
    reload,
    refresh,
    renderFooter,
  }
}
