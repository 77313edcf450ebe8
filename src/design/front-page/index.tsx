import {memo, useEffect, useEffectEvent, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useRouteParams} from '@/hooks/use-route-params'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {DesignPage} from '../page'
import type {DesignPageProps} from '../page'
import {Shapes} from './shapes'

interface Props extends Pick<DesignPageProps, 'path' | 'scope' | 'currentPageName' | 'onDrawn'> {
  /** For what else the tab needs before its page can come. */
  onRetry?: () => void
  /** Where the site has no such page. */
  missing?: ReactNode
}

const loading = <Shapes />

/** The first page of a site, as a tab shows it. A tab is never opened anew, so a return to it mends a failure. */
export const FrontPage = memo(function FrontPage({onRetry, missing, ...page}: Props) {
  const {url} = useCurrentRoute()
  const preview = useRouteParams()._pre_ === '1'
  // Below a page that a link has opened, it leaves network and processor to that one.
  const isShown = useIsScreenShownDeferred()
  const [wasShown, setWasShown] = useState(isShown)
  if (isShown && !wasShown) setWasShown(true)
  if (!wasShown) return loading
  return (
    <DesignPage
      {...page}
      {...{loading, preview}}
      currentUrl={url}
      failed={(retry) => {
        if (!retry) return missing
        const retryAll = () => {
          onRetry?.()
          retry()
        }
        return <Failed onRetry={retryAll} />
      }}
    />
  )
})

function Failed({onRetry}: {onRetry: () => void}) {
  const isShown = useIsScreenShownDeferred()
  const wasShown = useRef(isShown)
  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    if (isShown && !wasShown.current) retry()
    wasShown.current = isShown
  }, [isShown])
  return <LoadFailed onRetry={onRetry} />
}
