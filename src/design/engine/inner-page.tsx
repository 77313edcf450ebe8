import {use, useState} from 'react'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {SightContext} from '@/components/common/scroller/sight'
import {Skeleton} from '@/components/common/skeleton'
import {deviceHeight} from '@/constants/settings'
import {t} from '@/services/intl'
import {parseUrl} from '@/utils/url'
import {HostContext, PageView} from './page-view'
import type {PageFacts} from './types'

interface Props extends Pick<PageFacts, 'preview' | 'shopInfo'> {
  path?: string | null
}

const failed = (retry?: () => void, error?: unknown) =>
  retry ? (
    <LoadFailed size="small" error={error} onRetry={retry} />
  ) : (
    <NoData size="small" text={t('common.busy.content')} />
  )

/** Another page inside of a widget, from the same site. It scrolls with the page around it. */
export function InnerPage({preview, shopInfo, ...props}: Props) {
  const path = props.path?.trim() ?? ''
  const {scope, paths} = use(HostContext)
  const screenHeight = use(SightContext)?.height ?? deviceHeight
  const {pathname, search} = parseUrl(path)

  // The next page first gets the height that the last one had on the screen. Otherwise the page around them would
  // become shorter for a moment, and throw the shopper upwards.
  const [height, setHeight] = useState(0)
  const [held, setHeld] = useState({path, minHeight: 0})
  if (held.path !== path) setHeld({path, minHeight: height})

  const isShown = path.startsWith('/') && !paths.includes(pathname) // A page inside of itself would never end.
  return (
    <View
      style={{minHeight: held.minHeight}}
      onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setHeight(Math.min(layout.height, screenHeight))}
    >
      {isShown && (
        <PageView
          key={path}
          path={pathname}
          {...{search, scope, preview, shopInfo, failed}}
          loading={
            <View style={{height: screenHeight}}>
              <Skeleton kind="grid" />
            </View>
          }
        />
      )}
    </View>
  )
}
