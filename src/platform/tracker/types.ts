import type {View} from 'react-native'

export interface Tracker {
  /**
   * Calls `onSeen` each time that at least half of the view, or as much as half a screen of it, comes into sight. If a
   * view is registered again while it is in sight, it isn't reported again. Returns a function that ends the
   * registration.
   */
  watch(view: View, onSeen: () => void): () => void
}
