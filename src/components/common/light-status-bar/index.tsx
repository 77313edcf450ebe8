import {StatusBar} from 'react-native'
import {useIsScreenShown} from '@/services/navigation'

/** For a page that is dark at its top. Only while it is shown: covered pages stay mounted. */
export const LightStatusBar = () => useIsScreenShown() && <StatusBar barStyle="light-content" />
