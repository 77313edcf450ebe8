import {useContext} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {HtmlView} from '@/platform/html-view'
import {useEnv} from '@/services/environment'
import {targetOfTextLink} from '@/services/links/web-links'
import {NavigationService} from '@/services/navigation'

interface Props {
  /** A fragment, such as "<p>…</p>". */
  source: {html: string}
  /** Is told how high the text is, at first and after each change. */
  onHeight?(height: number): void
}

/** Rich text within a scrolling page, as high as its content. Its links open above it, and only what is read. */
export function WithHeightWebView({source, onHeight}: Props) {
  const env = useEnv()
  const screen = useContext(NavigationContext)

  function open(link: string) {
    if (screen?.isFocused() === false) return // it was pressed twice
    const target = targetOfTextLink(link, env)
    if (target?.path) NavigationService.push({path: target.path})
    else if (target?.uri) {
      NavigationService.push('WebPage', {uri: target.uri, options: {usePageTitle: true, showLoading: true}})
    }
  }

  return <HtmlView html={source.html} onHeight={onHeight} onLink={open} />
}
