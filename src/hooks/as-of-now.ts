import {sendWith, withOptionsOfNow} from '@/api/request'
import {NavigationService} from '@/services/navigation'
import {findMode} from '@/services/shopping-mode'

/**
 * For requests that have to wait. The function that this returns does the same as `ask`, but its requests belong to the
 * page and the shopping mode that are in front now.
 */
export function asOfNow<Args extends unknown[], Result>(ask: (...args: Args) => Result) {
  const situation = {route: NavigationService.getCurrentNav(), ...findMode()}
  const options = {sentFrom: NavigationService.getPage()?.key, situation}
  const send = withOptionsOfNow(ask)
  return (...args: Args) => sendWith(options, () => send(...args))
}
