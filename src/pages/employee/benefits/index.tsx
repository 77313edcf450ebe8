/*
 * Shows staff how much of their purchase quota is left, together with the rules for it. `getQuota`
 * first makes sure that the user's merchant is known and then asks for the balance of that
 * merchant. The answer goes to `Benefits`, which also serves as the empty state and then shows
 * zeros.
 */
import {getInnerPurchaseBalance} from '@/api/item/purchase'
import type {PurchaseQuota} from '@/api/item/purchase'
import {withOptionsOfNow} from '@/api/request'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {useAnswer} from '@/hooks/use-answer'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {getCommonData, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {refreshStaffStatus} from '@/services/staff-status'
import {QuotaCard} from './quota-card'

/** Loads how much the user may still buy. Staff without a merchant have no such quota. */
async function getQuota(areaMerchantId: number | string | undefined) {
  // Called ahead of the first `await`; further down, it would run only after the staff status had
  // been refreshed.
  const getBalance = withOptionsOfNow(getInnerPurchaseBalance)
  // A function and not a value, because the merchant must be read again after the refresh.
  const merchantOf = () => getCommonData().employeeInfo.userMerchantId
  // After a link or a reload, no other page has loaded the user's merchant yet.
  if (!merchantOf()) await refreshStaffStatus(areaMerchantId)
  // Still empty if the refresh found no merchant; the result is then null and no balance is
  // requested.
  const merchantId = merchantOf()
  return merchantId ? getBalance({merchantId}) : null
}

export default function StaffBenefits() {
  const {merchantInfo} = useCommonData()
  useMerchantLookup()
  const quota = useAnswer(getQuota, merchantInfo.merchantId, {once: true})
  return (
    <PageContainer title={t('employee.benefits.title')}>
      <Answered answer={quota} empty={<Benefits />} skeleton={<Skeleton kind="detail" />}>
        {(found) => <Benefits {...found} />}
      </Answered>
    </PageContainer>
  )
}

/**
 * Without props, as in the empty state, both amounts become 0 and the text for missing rules
 * appears. An empty rule description is replaced by that text too.
 */
const Benefits = ({balance, totalAmount, ruleDescription}: PurchaseQuota) => (
  <Sections>
    <QuotaCard left={balance ?? 0} total={totalAmount ?? 0} />
    <Section>
      <WithHeightWebView source={{html: ruleDescription || t('employee.benefits.noRules')}} />
    </Section>
  </Sections>
)
