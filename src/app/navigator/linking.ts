import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import {getPathFromState, getStateFromPath} from '@/services/links'

/** Which screens a link opens, and in the browser the address of each screen. */
export const createLinking = (prefixes: string[]): LinkingOptions<ParamListBase> => ({
  prefixes,
  config: {initialRouteName: 'Main', screens: {}},
  getPathFromState: (state) => getPathFromState(state as Parameters<typeof getPathFromState>[0]),
  getStateFromPath(path) {
    const {routes} = getStateFromPath(path)
    // The tabs below the page that was linked to: its back arrow leads home.
    return {routes: routes[0]?.name === 'Main' ? routes : [{name: 'Main'}, ...routes]}
  },
})
