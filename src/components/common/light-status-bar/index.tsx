import {StatusBar} from 'react-native'
import {useIsScreenShown} from '@/services/navigation'

/**
 * White text in the status bar, for a page with a dark top. A page that is covered by another stays mounted, so this
 * checks whether it is shown.
 */
export const LightStatusBar = () => useIsScreenShown() && <StatusBar barStyle="light-content" />
