import type {View} from 'react-native'

export interface Tracker {
  /**
   * Calls `onSeen` each time that the view comes into sight: half of it, or half a screen of it. A view that is in sight
   * already when it's registered again isn't reported again. The answer ends the registration.
   */
  watch(view: View, onSeen: () => void): () => void
}
