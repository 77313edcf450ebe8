import type {View} from 'react-native'

/** What someone with a keyboard expects of a page in a browser. */
export interface Keyboard {
  /** Once, at the start: Space then presses what can be ticked or chosen, and Enter follows links. */
  listen(): void
  /** Once: what Escape does. */
  onEscape(handle: () => void): void
  /** Moves the focus into a page or a layer above it. Returns what moves it back, once that has gone. */
  focusLayer(layer: View): () => void
}
