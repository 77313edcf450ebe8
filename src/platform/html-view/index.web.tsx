import {useEffect, useMemo, useRef} from 'react'
import {View} from 'react-native'
import {pageOf} from './page'
import {findAll, policyOf} from './policy'
import type {HtmlViewProps} from './types'
import {useReports} from './use-reports'

function read(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html')
  const [body] = findAll(page, 'body') // A picture with the name "body" replaces `page.body`.
  return {name: body?.textContent.trim().slice(0, 40) || document.title, policy: policyOf(page)}
}

export function HtmlView(props: HtmlViewProps) {
  const {html, isByUser, picturesUntil} = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [height, receive] = useReports(props)
  const {name, policy} = useMemo(() => read(html), [html])

  // The first message would come too early, so each new height sends it again.
  useEffect(() => frame.current?.contentWindow?.postMessage(picturesUntil, '*'), [picturesUntil, height])

  useEffect(() => {
    const listen = ({source, data}: MessageEvent) => source === frame.current?.contentWindow && receive(data)
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  })

  return (
    <View style={{height}}>
      <iframe
        key={html}
        ref={frame}
        title={name}
        srcDoc={pageOf(html, {isLazy: picturesUntil !== undefined, isByUser, policy})}
        // What the text loads, frames included, is asked for without the login. Safari doesn't know this attribute, nor
        // do React's types.
        {...{credentialless: ''}}
        sandbox="allow-scripts" // Without "allow-same-origin" the text's scripts can't read the app's storage.
        scrolling="no"
        // Without `minHeight` the frame would never be lower than 150.
        style={{flex: 1, width: '100%', minHeight: 0, border: 0}}
      />
    </View>
  )
}
