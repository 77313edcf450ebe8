import {useWindowDimensions} from 'react-native'

/** The height of all that stands above and below the large poster, up to the end of its card. */
const OTHERS = 324

/** The poster shrinks on short phones, so that the buttons below it stay in sight. */
export function usePosterSize() {
  const height = Math.min(376, Math.max(280, useWindowDimensions().height - OTHERS))
  return {height, width: (height * 5) / 8}
}
