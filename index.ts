import {registerRootComponent} from 'expo'
import {AppRegistry} from 'react-native'
import {App} from '@/app'
import {OtherLoginCustomView} from '@/app/other-login-view'

registerRootComponent(App)

// The native code of the phones looks up the app, and the button for the carrier's login page, by these names.
AppRegistry.registerComponent('ZorvekMobile', () => App)
AppRegistry.registerComponent('OtherLoginCustomView', () => OtherLoginCustomView)
