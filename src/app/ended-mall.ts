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
 * Finds the staff's mall that a reload of the browser has ended. Its page would go on as an ordinary one, and an order
 * for a customer would become the employee's own. So the app opens at the user centre instead.
 */
export async function findEndedMall() {
  const link = system.isBrowser && (await links.getFirst())
  if (!link) return undefined
  return findLastMall(findFocusedRoute(resolvePath(parseUrl(link).pathname))!.name as PageName)
}

export type EndedMall = Awaited<ReturnType<typeof findEndedMall>>

export const tellEnded = (mall: NonNullable<EndedMall>) =>
  errorModal(t(`user.home.service.${mall}`), t('employee.mall.ended'), undefined, {ofApp: true})
