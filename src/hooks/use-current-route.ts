/*
 * Describes the route around the component or, where no screen provides one, the route that
 * NavigationService reports. Without either, the path is empty and the url is just the base.
 */
import {useContext, useMemo} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {useEnv} from '@/services/environment'
import {getPathOf} from '@/services/links'
import {NavigationService} from '@/services/navigation'

export function useCurrentRoute() {
  const {url} = useEnv()
  const {name, params} = useContext(NavigationRouteContext) ?? NavigationService.getCurrentNav() ?? {}
  return useMemo(() => {
    const path = name ? getPathOf(name, params as Record<string, unknown>) : ''
    return {routeName: name, params, path, url: url + path}
  }, [url, name, params])
}
