import type {NavigationProp, ParamListBase} from '@react-navigation/native'

export interface BackKey {
  /**
   * Takes the phone's back key from the navigator, and from whoever has taken it before. `page` is the one that would
   * be left. Returns what gives the key back.
   */
  take(onPress: () => void, page: Pick<NavigationProp<ParamListBase>, 'addListener'> | undefined): () => void
}
