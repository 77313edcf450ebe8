import {links} from '@/platform/links'
import {t} from '@/services/intl'
import {findLastMall} from '@/services/shopping-mode'
import {errorModal} from '@/utils/dialogs'
import {firstPageOf} from './first-page'

/**
 * Finds the staff's mall that has ended because a link has started the app, or the browser has loaded it anew. The person
 * is told, because an order for a customer would now become the employee's own. After a reload the user centre opens,
 * since the page belonged to that mall. A link opens its page.
 */
export async function findEndedMall() {
  const link = await links.getFirst()
  return link ? findLastMall(firstPageOf(link)) : undefined
}

export type EndedMall = Awaited<ReturnType<typeof findEndedMall>>

export const tellEnded = (mall: NonNullable<EndedMall>) =>
  errorModal(t(`user.home.service.${mall}`), t('employee.mall.ended'), undefined, {ofApp: true})
