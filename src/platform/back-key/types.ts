import type {NavigationProp, ParamListBase} from '@react-navigation/native'

export interface BackKey {
  /** Sends presses of the back key to `onPress`, instead of to the navigator or an earlier taker. */
  take(onPress: () => void): () => void
  /**
   * Must be called for each page that opens. In the browser the navigator follows Back at once, and only the page that
   * would close can refuse.
   */
  guard(page: Pick<NavigationProp<ParamListBase>, 'addListener'>): () => void
}
