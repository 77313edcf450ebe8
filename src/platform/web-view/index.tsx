import {useState} from 'react'
import {View} from 'react-native'
import type {WebViewProps as PhoneProps} from 'react-native-webview'
import {later} from '../later'
import {HEIGHT_SCRIPT, readHeight, whenRead, withScript} from './page'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

const PhoneWebView = later<PhoneProps & Pick<WebViewProps, 'ref'>>(() => import('react-native-webview'))

export function WebView({
  ref,
  source,
  style,
  autoHeight = false,
  javaScriptEnabled = true,
  injectedJavaScript = '',
  onMessage,
  ...props
}: WebViewProps) {
  const [height, setHeight] = useState(1)
  const html = source && 'html' in source && source.html
  const heightScript = autoHeight ? HEIGHT_SCRIPT : ''
  return (
    <View style={[autoHeight ? {height} : {flex: 1}, style]}>
      <PhoneWebView
        {...props}
        ref={ref}
        // Android runs what is injected only after the last picture has come.
        source={html ? {html: withScript(html, whenRead(heightScript), javaScriptEnabled)} : source}
        javaScriptEnabled={!!html || javaScriptEnabled} // switched off, the app's own scripts wouldn't run either
        injectedJavaScript={heightScript + injectedJavaScript}
        originWhitelist={['*']} // else other addresses than http go to the system, and no filter sees them
        textZoom={100}
        // Of a page that doesn't come, nothing else tells that it has stopped loading.
        onError={({nativeEvent}) => props.onNavigationStateChange?.({...nativeEvent, loading: false})}
        onMessage={(event) => {
          if (autoHeight) setHeight((now) => readHeight(event.nativeEvent.data) ?? now)
          onMessage?.(event)
        }}
      />
    </View>
  )
}
