import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import {links} from '@/platform/links'
import {getPathFromState, getStateFromPath} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {leavePointsMall} from '@/services/shopping-mode'
import {getEarlyLink} from '../early-link'

/** Which screens a link opens, and in the browser the address of each screen. */
export const createLinking = (prefixes: string[]): LinkingOptions<ParamListBase> => ({
  prefixes,
  getInitialURL: () => getEarlyLink() ?? links.getFirst(),
  subscribe: (follow) =>
    links.onOpen((url) => {
      const last = NavigationService.getCurrentNav()?.key
      follow(url)
      // Another app's link knows nothing of the points mall, which would refuse most goods.
      if (NavigationService.getCurrentNav()?.key !== last) void leavePointsMall()
    }),
  config: {initialRouteName: 'Main', screens: {}},
  getPathFromState: (state) => getPathFromState(state as Parameters<typeof getPathFromState>[0]),
  getStateFromPath(path) {
    const {routes} = getStateFromPath(path)
    // The tabs below the page that was linked to: its back arrow leads home.
    return {routes: routes[0]?.name === 'Main' ? routes : [{name: 'Main'}, ...routes]}
  },
})
