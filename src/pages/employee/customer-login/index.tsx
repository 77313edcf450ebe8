/*
 * Checks the phone number and code that a customer enters, signs that customer in, and then either
 * opens the mall for customers or first offers a member card. The form is read through a ref when
 * submit runs, and what it returns goes to the sign-in hook, whose answer picks the next step. The
 * button and the form's own enter event share one submit function.
 */
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {postApiUserWebLoginLoginSendSmsCode} from '@/api/user/login'
import {PhoneProof} from '@/components/account/phone-proof'
import type {PhoneProofHandle} from '@/components/account/phone-proof'
import {SubmitButton} from '@/components/account/submit-button'
import {Document} from '@/components/account/login-consent'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {MemberCardModal} from '@/components/member/member-card-modal'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {useAppConfig} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'
import {useSignIn} from './use-sign-in'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The key of the mall that the last customer has reached from here. */
    ReleaseCustomerOrder: {lastMarket?: string}
  }
}

/** Signs a customer in on the phone of an employee, who then orders for them. */
export default function CustomerLogin() {
  const {registrationId} = useAppConfig()
  // Undefined until a mall hands down its route key. The form's key then changes, and React mounts
  // PhoneProof anew.
  const {lastMarket} = useRouteParams<'ReleaseCustomerOrder'>()
  const proof = useRef<PhoneProofHandle>(null)
  const [isOfferOpen, setOfferOpen] = useState(false)
  const signIn = useSignIn()

  // Skipping the offer leads here too, so a customer can shop without a card. Closing the modal
  // through onClose only hides it.
  const openMarket = () => NavigationService.navigate('CustomerMarket')
  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const checked = await proof.current!.check()
    const hasCard = checked && (await signIn(checked))
    // Only undefined stops here. False is a real answer, from a customer who is signed in but has
    // no card, and leads to the offer. The page is checked again because the employee may have
    // left it during the requests.
    if (hasCard === undefined || !(await isStillShown())) return
    if (hasCard) openMarket()
    else setOfferOpen(true)
  })

  return (
    <PageContainer title={t('user.home.service.customerOrder')}>
      <Sections>
        <Section flush>
          {/* A new key empties the form for the next customer. */}
          <PhoneProof key={lastMarket} ref={proof} sendCode={postApiUserWebLoginLoginSendSmsCode} onEnter={submit} />
        </Section>
        <View style={styles.consent}>
          <Text style={styles.consentText}>{t('user.login.haveAgreement')}</Text>
          <Document
            name={t('common.privacy.UserAgreementArticle')}
            onPress={() => navigateToArticle(registrationId, t('common.privacy.UserAgreement'))}
          />
        </View>
        <SubmitButton loading={isBusy} onPress={submit}>
          {t('user.common.login')}
        </SubmitButton>
      </Sections>
      <MemberCardModal
        visible={isOfferOpen}
        onClose={() => setOfferOpen(false)}
        tipText={t('employee.customer.cardTip')}
        cancelText={t('common.advertisement.skip')}
        onCancel={openMarket}
      />
    </PageContainer>
  )
}
