import {getActionFromState} from '@react-navigation/native'
import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import {links} from '@/platform/links'
import {getPathFromState, getStateFromPath, isReturnFromOtherApp} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {leaveOwnMalls} from '@/services/shopping-mode'
import {getEarlyLink} from '../early-link'

/** At the start these pages show before the tabs. */
const BEFORE_TABS = ['Guide', 'Advertisement']

export const createLinking = (prefixes: string[]): LinkingOptions<ParamListBase> => ({
  prefixes,
  filter: (url) => !isReturnFromOtherApp(url),
  getInitialURL: () => getEarlyLink() ?? links.getFirst(),
  subscribe: (follow) =>
    links.onOpen((url) => {
      const open = NavigationService.getOpenKeys()
      follow(url)
      // A link from outside leads to the normal mall: most goods can't be bought for points, and the staff's prices are
      // only for the staff's mall. A page that was open already keeps its mode.
      if (!open.includes(NavigationService.getCurrentNav()?.key ?? '')) void leaveOwnMalls()
    }),
  config: {initialRouteName: 'Main', screens: {}},
  getPathFromState: (state) => getPathFromState(state as Parameters<typeof getPathFromState>[0]),
  // A link replaces these pages, so that its own page has the tabs below it. Without the tabs, nobody would find out
  // whether the app may locate the phone. If this returns no action, the link's state replaces all open pages.
  getActionFromState: (state, options) =>
    BEFORE_TABS.includes(NavigationService.getCurrentNav()?.name ?? '')
      ? undefined
      : getActionFromState(state, options),
  getStateFromPath(path) {
    const {routes} = getStateFromPath(path)
    // The tabs lie below the page that the link opens, so that its back arrow leads to them.
    return {routes: routes[0]?.name === 'Main' ? routes : [{name: 'Main'}, ...routes]}
  },
})
