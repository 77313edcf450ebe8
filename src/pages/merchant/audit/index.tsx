/*
 * Shows a company the state of its application: a banner for the audit status above the details.
 * Without an application, or with a status that has no banner, it offers the way to the form
 * instead. A refused application also gets a button that leads back to the form. The page and the
 * form replace each other, so only one of them is in the history at a time.
 */
import {getApiItemMerchantMerchantQueryCurrent, getApiItemMerchantSettledConfigQuery} from '@/api/item/merchant'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {SETTLE_APPLY_STATUS} from '@/constants/merchant-apply'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {getCategories} from '../shared/categories'
import {readConditions} from '../shared/conditions'
import {Banner, hasFace} from './banner'
import {Details} from './details'

/** Only the application itself is essential. If another request fails, the page merely lacks some rows. */
async function getSent() {
  // The catch calls sit on the single requests because Promise.all fails as soon as one of its
  // promises does. Only a failure of the first request reaches useAnswer.
  const [application, config, categories] = await Promise.all([
    getApiItemMerchantMerchantQueryCurrent(),
    getApiItemMerchantSettledConfigQuery().catch(() => null),
    getCategories().catch(() => []),
  ])
  // If the conditions couldn't be loaded, readConditions gets undefined and the page shows the
  // basic rows only.
  return {application, categories, conditions: readConditions(config?.settledConditions)}
}

const apply = () => NavigationService.replace('MerchantApply')

export default function MerchantAudit() {
  const sent = useAnswer(getSent, undefined, {isLive: true})
  // Read outside Answered because the bottom bar below needs the status too; it is undefined until
  // the answer has arrived.
  const status = sent.data?.application?.authentication?.auditStatus
  return (
    <PageContainer title={t('merchant.audit.applicationDetails')}>
      <Answered answer={sent} skeleton={<Skeleton kind="detail" />}>
        {({application, ...known}) =>
          application && hasFace(status) ? (
            <Sections>
              <Banner status={status} reason={application.authentication?.rejectReason} />
              <Details application={application} {...known} />
            </Sections>
          ) : (
            <NoData
              text={t('merchant.audit.notYet')}
              actions={[{text: t('merchant.apply.applyMerchant'), onPress: apply}]}
            />
          )
        }
      </Answered>
      {status === SETTLE_APPLY_STATUS.auditFail && (
        <BottomBar>
          <BarButton onPress={apply}>{t('merchant.apply.info.submitAgain')}</BarButton>
        </BottomBar>
      )}
    </PageContainer>
  )
}
