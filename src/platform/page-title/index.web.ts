import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'

/** Names the page for the browser's window, and for a screen reader that comes to it. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext)
  useEffect(() => navigation?.setOptions({title}), [navigation, title])
}
