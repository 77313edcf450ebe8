import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen'

/** Call it before the app draws anything, else the splash screen goes with the first, still empty, picture. */
export const keepSplash = () => void preventAutoHideAsync().catch(console.error)

export const hideSplash = () => hideAsync().catch(console.error)
