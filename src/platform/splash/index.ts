import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen'

/**
 * Keeps the phone's splash screen until `hideSplash`. Without this call it would disappear with the first drawing,
 * which is still empty.
 */
export const keepSplash = () => void preventAutoHideAsync().catch(console.error)

export const hideSplash = () => hideAsync().catch(console.error)
