import {StatusBar} from 'react-native'
import {createStore, useStore} from 'zustand'

/** How many pages and layers in sight are dark at the top. */
const darkTops = createStore(() => 0)
const change = (by: number) => darkTops.setState((count) => count + by, true)

/** Makes the texts in the status bar white until the returned function is called. */
export function lightenStatusBar() {
  change(1)
  return () => change(-1)
}

/** The brightness of the texts. */
export const useStatusBarStyle = () => useStore(darkTops, (count) => (count ? 'light' : 'dark'))

/** An iPhone heeds this only until the navigator is there. Then it asks the navigator's screens: see `stack-view`. */
export const FirstStatusBar = () => <StatusBar barStyle={`${useStatusBarStyle()}-content`} />
