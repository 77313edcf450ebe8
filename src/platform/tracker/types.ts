import type {ViewInstance} from 'react-native'

export interface Tracker {
  /**
   * Calls `onSeen` each time that at least half of the view, or as much as half a screen of it, comes into sight. A
   * view that is registered again while in sight isn't reported again.
   */
  watch(view: ViewInstance, onSeen: () => void): () => void
}
