import {PreventRemoveContext} from '@react-navigation/native'
import {NativeStackView} from '@react-navigation/native-stack'
import {forwardRef, use, useMemo, useSyncExternalStore} from 'react'
import type {ComponentProps} from 'react'
import {InnerScreen, ScreenContext} from 'react-native-screens'
import {backSwipe} from '../back-key'
import {useStatusBarStyle} from '../status-bar'

/** An iPhone asks the screen in front for the colour of the status bar's texts, and ignores `StatusBar`. */
const Screen: typeof InnerScreen = forwardRef((props, ref) => (
  <InnerScreen {...props} ref={ref} statusBarStyle={useStatusBarStyle()} />
))

/**
 * The library's own view, except that an iPhone's swipe back does what Android's back key does. While something takes
 * that key, the phone puts the page back after a swipe, and only reports it. The library's `usePreventRemove` would
 * also stop the app itself from closing the page.
 */
export function StackView({navigation, ...props}: ComponentProps<typeof NativeStackView>) {
  const isTaken = useSyncExternalStore(backSwipe.subscribe, backSwipe.isTaken)
  const {key} = props.state.routes.at(-1)!
  const library = use(PreventRemoveContext)!
  const guarded = useMemo(
    () => ({...library, preventedRoutes: {...library.preventedRoutes, ...(isTaken && {[key]: {preventRemove: true}})}}),
    [library, isTaken, key],
  )
  const reporting = useMemo(
    () => (isTaken ? {...navigation, dispatch: backSwipe.end} : navigation),
    [navigation, isTaken],
  )
  return (
    <PreventRemoveContext value={guarded}>
      <ScreenContext value={Screen}>
        <NativeStackView {...props} navigation={reporting} />
      </ScreenContext>
    </PreventRemoveContext>
  )
}
