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

/**
 * Props for a button that needs no stop of its own, since keys do the same. A phone must not get them: TalkBack couldn't
 * press the button any more.
 */
export interface PassedByTab {
  tabIndex?: -1
}
