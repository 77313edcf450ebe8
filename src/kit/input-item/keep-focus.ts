import {passedByTab} from '@/platform/keyboard'

/**
 * Props for a button that shows only while a field has the focus. The browser would take the focus from the field, and
 * with it the button, before the press has landed.
 */
export const keepFocus = {
  ...passedByTab,
  onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault(),
}
