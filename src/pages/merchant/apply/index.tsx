/*
 * Loads the company's current application together with the operator's conditions, then shows
 * either the form or, if the application is closed, the page about it. The form gets both answers
 * as its props.
 */
import {getApiItemMerchantMerchantQueryCurrent, getApiItemMerchantSettledConfigQuery} from '@/api/item/merchant'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {readConditions} from '../shared/conditions'
import {isClosed} from './application'
import {ApplicationForm} from './application-form'

async function getForm() {
  // Neither request has a fallback here, unlike on the audit page: if one fails, the whole answer
  // fails and no form is shown with guessed conditions.
  const [application, config] = await Promise.all([
    getApiItemMerchantMerchantQueryCurrent(),
    getApiItemMerchantSettledConfigQuery(),
  ])
  return {application, conditions: readConditions(config?.settledConditions)}
}

/** A company applies to sell in the mall, or corrects its application. */
export default function MerchantApply() {
  const form = useAnswer(getForm, undefined, {once: true})
  const isSent = isClosed(form.data?.application)
  // Replacing the page keeps the form out of the history, so going back from the audit page
  // doesn't return to it. Until the replacement happens, the render below leaves the form out.
  useLeaveEmptyPage(isSent, () => NavigationService.replace('MerchantAudit'))
  return (
    <PageContainer title={t('merchant.apply.applyMerchant')}>
      <Answered answer={form}>{(known) => !isSent && <ApplicationForm {...known} />}</Answered>
    </PageContainer>
  )
}
