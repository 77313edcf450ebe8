import {passedByTab} from '@/platform/keyboard'

/**
 * Props for a button that shows only while a field has the focus. Without them the browser would move the focus at the
 * beginning of a press, and the button would be gone before the press ends.
 */
export const keepFocus = {
  ...passedByTab,
  onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault(),
}
