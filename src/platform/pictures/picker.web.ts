import * as picker from 'expo-image-picker'

// Browsers open the album only for a moment after a press. A script that loads then would come too late.
export const loadPicker = async () => picker

/** Some browsers don't tell that the album was closed without a choice, such as Safari before 16.4. */
export const tellsClosing = false
