import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'

/** Screen readers say this title when the page opens. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext)
  useEffect(() => {
    if (!navigation) return
    const tell = () => {
      navigation.setOptions({title})
      navigation.getParent()?.setOptions({title}) // The page that holds the tabs gets the title of the chosen tab.
    }
    if (navigation.isFocused()) tell()
    return navigation.addListener('focus', tell)
  }, [navigation, title])
}
