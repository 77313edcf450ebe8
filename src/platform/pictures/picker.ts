/**
 * Loads the picker at its first use, and tells `open` that it needn't wait.
 */
export const loadPicker = () => import('expo-image-picker')

export const tellsClosing = true
