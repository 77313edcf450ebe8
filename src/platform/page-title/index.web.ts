import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'

/** Names the page for the browser's window, and for a screen reader that comes to it. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext)
  useEffect(() => {
    if (!navigation) return
    const tell = () => {
      navigation.setOptions({title})
      navigation.getParent()?.setOptions({title}) // the page that holds the tabs is called as the chosen one
    }
    if (navigation.isFocused()) tell()
    return navigation.addListener('focus', tell)
  }, [navigation, title])
}
