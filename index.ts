import {registerRootComponent} from 'expo'
import {AppRegistry} from 'react-native'
import {App} from '@/app'
import {OtherLoginCustomView} from '@/app/other-login-view'

registerRootComponent(App)

// The phones' own side knows the app, and what it shows on the carrier's login page, by these names.
AppRegistry.registerComponent('ZorvekMobile', () => App)
AppRegistry.registerComponent('OtherLoginCustomView', () => OtherLoginCustomView)
