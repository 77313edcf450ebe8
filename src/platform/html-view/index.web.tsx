import {useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react'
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
  const {html, isByUser, isCovered, picturesUntil} = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [height, receive] = useReports(props)
  const {name, policy} = useMemo(() => read(html), [html])

  const [picturesAtFirst] = useState(picturesUntil) // Another value would load the text anew.

  // The first messages would come too early, so each new height sends them again.
  useEffect(() => {
    for (const message of [isCovered, picturesUntil]) frame.current?.contentWindow?.postMessage(message, '*')
  }, [isCovered, picturesUntil, height])

  // In Safari, a short text reports its height before `useEffect` runs, and would never show.
  useLayoutEffect(() => {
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
        srcDoc={pageOf(html, {picturesUntil: picturesAtFirst, isByUser, policy})}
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
