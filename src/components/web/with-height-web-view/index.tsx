import {use, useContext, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {SightContext} from '@/components/common/scroller/sight'
import {usePlace} from '@/components/common/scroller/use-place'
import {HtmlView} from '@/platform/html-view'
import {useEnv} from '@/services/environment'
import {targetOfTextLink} from '@/services/links/web-links'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'

interface Props {
  /** An HTML fragment, such as "<p>…</p>". */
  source: {html: string}
  /** Keeps other sites out of a user's text. */
  isByUser?: boolean | undefined
  /** Set this while a part of the same screen covers the text. Then its videos and sounds stop, as under another screen. */
  isCovered?: boolean
  /** Called with the text's height, at first and after each change. */
  onHeight?(height: number): void
}

/**
 * HTML text that is as high as its content, for pages that scroll. Its links open as pages of the app. In a `Scroller`,
 * its pictures load as they come near the screen.
 */
export function WithHeightWebView({source, isByUser, isCovered = false, onHeight}: Props) {
  const env = useEnv()
  const screen = useContext(NavigationContext)
  const isShown = useIsScreenShownDeferred()
  const [picturesUntil, setPicturesUntil] = useState(use(SightContext)?.height)
  const {ref} = usePlace((top, {bottom, reach, height}) =>
    // In steps of a screen, because each one draws the view again.
    setPicturesUntil(Math.ceil((bottom + reach - top) / height) * height),
  )

  function open(link: string) {
    if (screen?.isFocused() === false) return // The second press of a double tap must not open another page.
    const target = targetOfTextLink(link, env)
    if (target?.path) NavigationService.openLink(target.path)
    else if (target?.uri) {
      NavigationService.push('WebPage', {uri: target.uri, options: {usePageTitle: true, showLoading: true}})
    }
  }

  return (
    <View ref={ref} collapsable={false}>
      <HtmlView
        html={source.html}
        isCovered={isCovered || !isShown}
        renderError={(retry) => (
          // Some pages hide the text until they know its height, so this must have one too.
          <View onLayout={({nativeEvent}) => onHeight?.(nativeEvent.layout.height)}>
            <LoadFailed size="small" onRetry={retry} />
          </View>
        )}
        onLink={open}
        {...{isByUser, picturesUntil, onHeight}}
      />
    </View>
  )
}
