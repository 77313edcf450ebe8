import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import {links} from '@/platform/links'
import {getPathFromState, getStateFromPath} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {leavePointsMall} from '@/services/shopping-mode'
import {getEarlyLink} from '../early-link'

export const createLinking = (prefixes: string[]): LinkingOptions<ParamListBase> => ({
  prefixes,
  getInitialURL: () => getEarlyLink() ?? links.getFirst(),
  subscribe: (follow) =>
    links.onOpen((url) => {
      const last = NavigationService.getCurrentNav()?.key
      follow(url)
      // A link from outside leads to the normal mall. If the app stayed in the points mall, most goods couldn't be
      // bought.
      if (NavigationService.getCurrentNav()?.key !== last) void leavePointsMall()
    }),
  config: {initialRouteName: 'Main', screens: {}},
  getPathFromState: (state) => getPathFromState(state as Parameters<typeof getPathFromState>[0]),
  getStateFromPath(path) {
    const {routes} = getStateFromPath(path)
    // The tabs lie below the page that the link opens, so that its back arrow leads to them.
    return {routes: routes[0]?.name === 'Main' ? routes : [{name: 'Main'}, ...routes]}
  },
})
