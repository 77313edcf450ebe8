import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

/**
 * Leaves the editor first. Users who came from their articles return to that page, instead of having it twice below
 * each other.
 */
export function openOwnArticles(params: RouteParams['UgcCenter']) {
  NavigationService.goBack()
  NavigationService.navigate('UgcCenter', params)
}
