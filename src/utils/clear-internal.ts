import {CLEAR_INTERNAL_PAGE} from '@/constants/settings'
import {storage} from '@/platform/storage'

/** The staff's own mall ends where the public one begins. */
export async function clearInternal(routeName = '') {
  if (CLEAR_INTERNAL_PAGE.includes(routeName)) await storage.set('internal', '')
}
