import {findFocusedRoute} from '@react-navigation/native'
import type {PageName} from '@/constants/routes'
import {links} from '@/platform/links'
import {system} from '@/platform/system'
import {t} from '@/services/intl'
import {resolvePath} from '@/services/links'
import {findLastMall} from '@/services/shopping-mode'
import {errorModal} from '@/utils/dialogs'
import {parseUrl} from '@/utils/url'

/**
 * Finds the staff's mall that has ended because the browser has loaded the app anew. The person is told, because an order
 * for a customer would now become the employee's own. After a reload the user centre opens, since the page belonged to
 * that mall. An address that somebody has typed opens its page.
 */
export async function findEndedMall() {
  const link = system.isBrowser && (await links.getFirst())
  if (!link) return undefined
  return findLastMall(findFocusedRoute(resolvePath(parseUrl(link).pathname))!.name as PageName)
}

export type EndedMall = Awaited<ReturnType<typeof findEndedMall>>

export const tellEnded = (mall: NonNullable<EndedMall>) =>
  errorModal(t(`user.home.service.${mall}`), t('employee.mall.ended'), undefined, {ofApp: true})
