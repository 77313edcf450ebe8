import {useWindowDimensions} from 'react-native'

/** What stands above and below the large poster until the end of its card. */
const OTHERS = 324

/** On a short phone the poster shrinks, so that the buttons below it stay in sight. */
export function usePosterSize() {
  const height = Math.min(376, Math.max(280, useWindowDimensions().height - OTHERS))
  return {height, width: (height * 5) / 8}
}
