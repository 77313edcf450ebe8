import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

/** In place of this page. Whoever came from there returns, instead of finding the same page twice on the way back. */
export function openOwnArticles(params: RouteParams['UgcCenter']) {
  NavigationService.goBack()
  NavigationService.navigate('UgcCenter', params)
}
