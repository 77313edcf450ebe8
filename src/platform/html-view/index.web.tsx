import {useEffect, useMemo, useRef} from 'react'
import {View} from 'react-native'
import {pageOf} from './page'
import type {HtmlViewProps} from './types'
import {useReports} from './use-reports'

const nameOf = (html: string) =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent.trim().slice(0, 40) || document.title

export function HtmlView(props: HtmlViewProps) {
  const {picturesUntil} = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [height, receive] = useReports(props)
  const name = useMemo(() => nameOf(props.html), [props.html])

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
        key={props.html}
        ref={frame}
        title={name}
        srcDoc={pageOf(props.html, {isLazy: picturesUntil !== undefined})}
        // What the text loads, frames included, is asked for without the login. React's types lack this attribute.
        {...{credentialless: ''}}
        sandbox="allow-scripts" // Without "allow-same-origin" the text's scripts can't read the app's storage.
        scrolling="no"
        // Without `minHeight` the frame would never be lower than 150.
        style={{flex: 1, width: '100%', minHeight: 0, border: 0}}
      />
    </View>
  )
}
