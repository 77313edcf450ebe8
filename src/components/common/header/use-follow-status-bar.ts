import {useSafeAreaInsets} from 'react-native-safe-area-context'

/**
 * Draws a header again when the status bar grows. Whatever stands in `memo` and uses the token `$safeTopInset` needs
 * this, or it would keep its height.
 */
export const useFollowStatusBar = () => void useSafeAreaInsets()
