import type {View} from 'react-native'

/** Keyboard control in the browser, as people expect it of a web page. */
export interface Keyboard {
  /** Call it once, at the start. Space then presses checkboxes, radio buttons and the like, and Enter follows links. */
  listen(): void
  onEscape(handle: () => void): void
  /**
   * Moves the focus into a page or a layer above it. Returns a function that moves the focus back when that has closed.
   */
  focusLayer(layer: View): () => void
}

/**
 * Props for a button that Tab skips, since other keys do the same. Phones must not get `tabIndex`: TalkBack couldn't
 * press the button.
 */
export interface PassedByTab {
  tabIndex?: -1
}
