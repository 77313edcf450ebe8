import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen'

/** Without this call the phone's splash screen would disappear with the first drawing, which is still empty. */
export const keepSplash = () => void preventAutoHideAsync().catch(console.error)

export const hideSplash = () => hideAsync().catch(console.error)
