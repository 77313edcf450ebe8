import type {NavigationProp, ParamListBase} from '@react-navigation/native'

export interface BackKey {
  /** Takes the phone's back key from the navigator, and from whoever has taken it before. Returns what gives it back. */
  take(onPress: () => void): () => void
  /**
   * For each page that opens. In the browser the key is a step that the navigator takes at once, and only the page that
   * it would close can refuse. Returns what ends that.
   */
  guard(page: Pick<NavigationProp<ParamListBase>, 'addListener'>): () => void
}
