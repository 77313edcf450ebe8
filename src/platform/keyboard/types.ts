import type {ViewInstance} from 'react-native'

export interface Keyboard {
  /** Makes Space press checkboxes, radio buttons and the like, and Enter follow links. Call it once, at the start. */
  listen(): void
  /** True while somebody who uses the Tab key has the focus in this view. */
  isOn(view: object | null): boolean
  onEscape(handle: () => void): void
  /**
   * Moves the focus into a page or a layer above it. Returns a function that moves the focus back when that has closed.
   */
  focusLayer(layer: ViewInstance): () => void
}

/**
 * Props for a button that Tab skips, since other keys do the same. Phones must not get `tabIndex`: TalkBack couldn't
 * press the button.
 */
export interface PassedByTab {
  tabIndex?: -1
}
