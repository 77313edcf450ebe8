import {createContext, use, useMemo} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {useStore} from 'zustand'
import {Scroller} from '@/components/common/scroller'
import {SightContext} from '@/components/common/scroller/sight'
import {Loading} from '@/kit/loading'
import {Busy} from './busy'
import {GrowingPage} from './growing-page'
import {outlineOf} from './outline'
import {designStore} from './store'
import {styles} from './style'
import type {PageFacts} from './types'
import {usePageData} from './use-page-data'
import {RegistryContext} from './widgets'

export interface DesignPageProps extends PageFacts {
  path: string
  /** The query, with its "?". */
  search?: string
  /** Without one, the scope that was switched last. */
  scope?: string
  /** Until the first widgets are there, in place of the loading indicator. */
  loading?: ReactNode
  /** In place of `Busy`. `retry` asks for what has failed, the page or its site's list; a page that doesn't exist has none. */
  failed?: (retry?: () => void) => ReactNode
  /** The page's first widgets have been drawn. */
  onDrawn?: () => void
}

/** The pages around a widget, the outermost first, and their scope. */
export const HostContext = createContext<{scope?: string; paths: string[]}>({paths: []})

const PageLoading = () => (
  <View style={styles.loading}>
    <Loading />
  </View>
)

/** Not the kit's toast, which would cover the way back for as long as a request hangs. */
export const pageLoading = <PageLoading />

let lastId = 0

export function PageView({
  path,
  search = '',
  preview = false,
  shopInfo,
  currentUrl,
  currentPageName,
  activityKeyword,
  loading = pageLoading,
  failed = (retry) => <Busy onRetry={retry} />,
  onDrawn,
  ...props
}: DesignPageProps) {
  const scope = useStore(designStore, (state) => props.scope ?? state.scope)
  const {data, fault, retry} = usePageData({scope, path, search, preview})

  const registry = use(RegistryContext)
  const page = useMemo(() => data && {id: ++lastId, outline: outlineOf(data, registry)}, [data, registry])
  const facts = useMemo(
    () => ({preview, shopInfo, currentUrl, currentPageName, activityKeyword}),
    [preview, shopInfo, currentUrl, currentPageName, activityKeyword],
  )
  const {paths} = use(HostContext)
  const host = useMemo(() => ({scope, paths: [...paths, path]}), [scope, paths, path])
  const isInScroller = !!use(SightContext)
  const room = isInScroller ? styles.growing : styles.filling

  if (!data || !page)
    return <View style={room}>{fault ? failed(fault === 'failed' ? retry : undefined) : loading}</View>
  const Holder = isInScroller || page.outline.isFixed ? View : Scroller
  return (
    // Another page begins at its top, and none of its widgets takes over the state of one with the same id.
    <Holder key={page.id} style={room}>
      <HostContext value={host}>
        <GrowingPage outline={page.outline} serviceData={data.serviceData} {...{facts, loading, onDrawn}} />
      </HostContext>
    </Holder>
  )
}
