/*
 * Lets a user apply to become a distributor; `config` decides which of the operator's page, the
 * conditions, the form and the button are shown. A press on the button runs `join`, which checks
 * the form, then the agreement, sends the application, notes in the common data that it is
 * waiting, and replaces this page with `DistributionAudit`. The typed values stay in the form,
 * which is reached through a ref, while the consent is state of this component.
 */
import {useRef, useState} from 'react'
import {postApiDistributeApplyCreate} from '@/api/distribute/distributor'
import type {DistributionConfig} from '@/api/distribute/distributor'
import {mayBeDone} from '@/api/request'
import {Agreement} from '@/components/common/agreement'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {NoData} from '@/components/common/no-data'
import {Scroller} from '@/components/common/scroller'
import {DISTRIBUTOR_APPLY_CONFIG, DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {useRouteParams} from '@/hooks/use-route-params'
import {tellUnsent, useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {getCommonData, refresh} from '@/services/common-data'
import {reloadDistributor} from '@/services/distribution'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {Conditions} from './conditions'
import {getFields, valuesOf} from './fields'
import type {Values} from './fields'
import {RecruitPage} from './recruit-page'
import {styles} from './style'

const {audit, auditFail} = DISTRIBUTOR_APPLY_STATUS
/**
 * A function, because the status can change while the page is open, for instance by a login. It is
 * read once for the initial values and again for each application.
 */
const wasRefused = () => getCommonData().distributorInfo.status === auditFail

/** The distributor who has invited the user. A scanned code takes precedence over a link, even if it names nobody. */
const inviterOf = ({scene, distributorId}: RouteParams['DistributionApply']) =>
  scene ? (scene.split('dId')[1] ?? '') : distributorId

export function Application({config, host}: {config: DistributionConfig; host: string}) {
  const {recruitStatus, hasRecruitThreshold, recruitUrl, agreementsThreshold, userInfoTypeThreshold} = config
  const isOpen = recruitStatus === DISTRIBUTOR_APPLY_CONFIG.ON
  // Without terms there are no conditions, no fields and no agreement, so a single press on the
  // button applies.
  const hasTerms = isOpen && !!hasRecruitThreshold
  // Only the first agreement is shown and has to be accepted.
  const agreement = hasTerms ? agreementsThreshold?.[0] : undefined
  const fields = hasTerms ? getFields(userInfoTypeThreshold ?? []) : []

  const params = useRouteParams<'DistributionApply'>()
  const form = useRef<FormHandle<Values>>(null)
  // After a refusal, the applicant corrects the last application.
  const [initialValues] = useState(() => (wasRefused() ? valuesOf(getCommonData().distributorInfo) : {}))
  const [isAgreed, setAgreed] = useState(false)

  // Asks the backend instead of the common data, which may be out of date. It serves both the
  // retry and the check after a refusal.
  const isWaiting = async () => (await reloadDistributor()).status === audit
  const applyOnce = useSafeRetry(isWaiting)
  const [join, isSending, isStillShown] = useSendOnce(async () => {
    // Without fields no form is mounted and the ref is null. Then `values` is empty, `error` is
    // undefined, and the application goes on.
    const {values = {}, error} = (await form.current?.submitFields()) ?? {}
    if (error) return
    if (agreement && !isAgreed) {
      Toast.info(t('distribution.apply.PleaseCheckAgreeButton', {agreement: agreement.title}))
      return
    }
    // The form holds the gender as a list, the backend takes one value: ['MALE'] → 'MALE'.
    const {gender, ...typed} = values
    const request = {...typed, gender: gender?.[0], isRepeat: wasRefused(), parentId: inviterOf(params)}
    await applyOnce(() => postApiDistributeApplyCreate(request), values).catch(async (error: unknown) => {
      // The backend refuses a second application. The first one may come from another phone, or from this page before it
      // was left.
      if (mayBeDone(error) || !(await isWaiting())) throw error
      // Reached only if the backend surely refused this application and another one is waiting.
      // The steps below then run as after a success.
      tellUnsent()
    })
    // The next page asks the backend whether this is still true.
    await refresh('distributorInfo', (now) => ({...now, status: audit}))
    // A user who has left meanwhile stays where they are. Otherwise the form is replaced, so that
    // going back doesn't return to it.
    if (await isStillShown()) NavigationService.replace('DistributionAudit')
  })

  // If applications are closed but the operator has a page, that page is still shown, without the
  // button.
  if (!isOpen && !recruitUrl) return <NoData text={t('distribution.apply.closed')} hasLink />
  return (
    <>
      <Scroller contentContainerStyle={styles.body}>
        {!!recruitUrl && <RecruitPage path={recruitUrl} host={host} />}
        {hasTerms && <Conditions config={config} />}
        {fields.length > 0 && (
          <FormSection<Values> ref={form} errorNoticeType="inline-text" fields={fields} initialValues={initialValues} />
        )}
      </Scroller>
      {isOpen && (
        <BottomBar
          above={
            agreement && (
              <Agreement
                label={t('distribution.apply.HaveReadItAndFullyAgreeToAcceptIt')}
                article={agreement}
                isAgreed={isAgreed}
                onChange={setAgreed}
              />
            )
          }
        >
          <BarButton loading={isSending} onPress={join}>
            {t('distribution.apply.immediatelyToJoin')}
          </BarButton>
        </BottomBar>
      )}
    </>
  )
}
