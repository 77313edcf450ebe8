import {createContext, use, useMemo, useState} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {queryClient} from '@/api/query-client'
import {Scroller} from '@/components/common/scroller'
import {SightContext} from '@/components/common/scroller/sight'
import {useHasBeen} from '@/hooks/use-has-been'
import {useOnReturn} from '@/hooks/use-on-return'
import {useSame} from '@/hooks/use-same'
import {Loading} from '@/kit/loading'
import {useIsSlow} from '@/kit/use-is-slow'
import {GrowingPage} from './growing-page'
import {OldContent} from './old-content'
import {outlineOf} from './outline'
import {PageUnavailable} from './page-unavailable'
import {styles} from './style'
import type {PageFacts} from './types'
import {usePageData} from './use-page-data'
import {RegistryContext} from './widgets'

export interface DesignPageProps extends PageFacts {
  path: string
  /** The query, with its "?". */
  search?: string
  scope: string
  /** Shown until the first widgets are there, in place of the usual loading indicator. */
  loading?: ReactNode
  /**
   * Shown in place of `PageUnavailable`. `retry` asks again for the page, or for its site's list. It is undefined if the page
   * doesn't exist.
   */
  failed?: (retry?: () => void, error?: unknown) => ReactNode
  /** Asks again for anything else that has failed, when a press or a return repeats the page's request. */
  onRetry?: () => void
  /** Whether this is the first page of a tab, which the next start shows at once. */
  isFront?: boolean
  onDrawn?: () => void
}

/** The paths of the pages around a widget, the outermost first, and their scope. */
export const HostContext = createContext<{scope: string; paths: string[]}>({scope: 'scope', paths: []})

const PageLoading = () => (
  <View style={styles.loading}>
    <Loading />
  </View>
)

/**
 * Shows its children only after a moment. The widgets of a page that is already loaded come so soon that grey shapes
 * would only flash before them.
 */
const Delayed = ({children}: PropsWithChildren) => useIsSlow(true) && children

/** The kit's toast isn't used here, because it would cover the way back for as long as a request hangs. */
export const pageLoading = <PageLoading />

/** Repeats the failed requests of the widgets in sight. */
export const retryWidgets = () =>
  void queryClient.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'})

export function PageView({
  path,
  search = '',
  preview = false,
  shopInfo,
  currentUrl,
  currentPageName,
  activityKeyword,
  onSearched,
  loading = pageLoading,
  failed = (retry, error) => <PageUnavailable onRetry={retry} error={error} />,
  onDrawn,
  onRetry,
  isFront,
  scope,
}: DesignPageProps) {
  const {data: found, fault, error, retry, renew} = usePageData({scope, path, search, preview, isFront})
  function retryAll() {
    onRetry?.()
    retry()
    retryWidgets() // On an old page, the requests of the widgets have probably failed too.
  }
  useOnReturn(fault === 'failed' ? retryAll : renew)

  const {paths} = use(HostContext)
  const [last, setLast] = useState(found)
  if (found && found !== last) setLast(found)
  // If a page inside of another one was deleted, it stays for now: the outer page is about to come again, and may show
  // something else in this place.
  const data = found ?? (fault === 'missing' && paths.length ? last : undefined)

  const registry = use(RegistryContext)
  const hasFailed = useHasBeen(!!fault)
  // When a page comes again, only what has changed in it is drawn again.
  const outline = useSame(useMemo(() => data && outlineOf(data, registry, hasFailed), [data, registry, hasFailed]))
  const hasWaited = useHasBeen(!outline)
  const facts = useMemo(
    () => ({preview, shopInfo, currentUrl, currentPageName, activityKeyword, onSearched}),
    [preview, shopInfo, currentUrl, currentPageName, activityKeyword, onSearched],
  )
  const host = useMemo(() => ({scope, paths: [...paths, path]}), [scope, paths, path])
  const isInScroller = !!use(SightContext)
  const room = isInScroller ? styles.growing : styles.filling

  if (!outline) {
    return <View style={room}>{fault ? failed(fault === 'failed' ? retryAll : undefined, error) : loading}</View>
  }
  const isOld = !!fault && !isInScroller
  const Holder = isInScroller || outline.isFixed ? View : Scroller
  return (
    <>
      {/* With this key, another page begins at its top, and its widgets don't take over the state of those with the same ids. */}
      <Holder key={JSON.stringify([scope, path, search, preview])} style={room}>
        <HostContext value={host}>
          <GrowingPage {...{outline, facts, onDrawn}} loading={hasWaited ? loading : <Delayed>{loading}</Delayed>} />
        </HostContext>
        {isOld && !outline.isFixed && <View style={styles.oldRoom} />}
      </Holder>
      {isOld && <OldContent onRetry={retryAll} />}
    </>
  )
}
