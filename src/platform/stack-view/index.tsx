import {PreventRemoveContext} from '@react-navigation/native'
import {NativeStackView} from '@react-navigation/native-stack'
import {use, useMemo, useSyncExternalStore} from 'react'
import type {ComponentProps} from 'react'
import {backSwipe} from '../back-key'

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
      <NativeStackView {...props} navigation={reporting} />
    </PreventRemoveContext>
  )
}
