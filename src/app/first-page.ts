import {findFocusedRoute} from '@react-navigation/native'
import type {PageName} from '@/constants/routes'
import {getStateFromPath, isReturnFromOtherApp} from '@/services/links'
import {parseUrl} from '@/utils/url'

/** The page that shows first if this link starts the app. */
export function firstPageOf(link: string) {
  const path = isReturnFromOtherApp(link) ? '/' : link.replace(/^(?!https?:)\w+:\//, '')
  return findFocusedRoute(getStateFromPath(parseUrl(path).url))!.name as PageName
}
