import {useContext} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {HtmlView} from '@/platform/html-view'
import {useEnv} from '@/services/environment'
import {targetOfTextLink} from '@/services/links/web-links'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** An HTML fragment, such as "<p>…</p>". */
  source: {html: string}
  /** Called with the text's height, at first and after each change. */
  onHeight?(height: number): void
}

/** HTML text that is as high as its content, for pages that scroll. Its links open as pages of the app. */
export function WithHeightWebView({source, onHeight}: Props) {
  const env = useEnv()
  const screen = useContext(NavigationContext)

  function open(link: string) {
    if (screen?.isFocused() === false) return // The second press of a double tap must not open another page.
    const target = targetOfTextLink(link, env)
    if (target?.path) NavigationService.openLink(target.path)
    else if (target?.uri) {
      NavigationService.push('WebPage', {uri: target.uri, options: {usePageTitle: true, showLoading: true}})
    }
  }

  return <HtmlView html={source.html} onHeight={onHeight} onLink={open} />
}
