import {View} from 'react-native'
import type {WebViewProps} from 'react-native-webview'
import {later} from '../later'
import {pageOf} from './page'
import type {HtmlViewProps} from './types'
import {useReports} from './use-reports'

const PhoneWebView = later<WebViewProps>(() => import('react-native-webview'))

/** A text that the backend gives as HTML, as high as it is. */
export function HtmlView(props: HtmlViewProps) {
  const [height, receive] = useReports(props)
  return (
    <View style={{height}}>
      <PhoneWebView
        source={{html: pageOf(props.html)}}
        scrollEnabled={false}
        textZoom={100}
        // Android's web views share their cookies with the app: a frame could sign in somebody else.
        thirdPartyCookiesEnabled={false}
        originWhitelist={['*']} // else other addresses than http go to the system, and no filter sees them
        // An iPhone also asks about the text itself and the frames in it, Android only about what would take its place.
        onShouldStartLoadWithRequest={({url, isTopFrame}) =>
          url === 'about:blank' || (isTopFrame === false && /^(https?:|about:srcdoc$)/i.test(url))
        }
        onMessage={({nativeEvent}) => receive(nativeEvent.data)}
      />
    </View>
  )
}
