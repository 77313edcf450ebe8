/*
 * Lists the entries for the account, addresses, invoices, privacy, language and legal texts, and
 * lets the user sign out. Most entries only open another page; the language entry opens a sheet
 * over this one. Signing out goes through a confirmation, then the request, and ends on Home or
 * with a message about the failure.
 */
import {useState} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {ask} from '@/pages/settings/shared/ask'
import {HotlineItem} from '@/pages/settings/shared/hotline-item'
import {ArticleItem, LegalItems} from '@/pages/settings/shared/legal-items'
import {SectionGroup, SectionItem} from '@/pages/settings/shared/section-item'
import {useAppConfig} from '@/services/common-data'
import {showFailure} from '@/services/failures'
import {t} from '@/services/intl'
import {signOut} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {LanguageSheet} from './language-sheet'
import {styles} from './style'

export default function UserSetting() {
  const {latformTradingRulesId} = useAppConfig()
  // The sheet stays mounted and only its `visible` changes, so it is the sheet's task to reload
  // the saved language at each opening.
  const [isChoosingLanguage, setChoosingLanguage] = useState(false)
  // Runs only after the user confirms in the dialog that `ask` opens. `isBusy` drives the button's
  // loading state in the meantime. `isStillShown` comes from the same call that receives this
  // function, which works because the function doesn't run until the assignment is done.
  const [leave, isBusy, isStillShown] = useSendOnce(async () => {
    // `signOut` hands back a failure as a value, so it has to be checked before leaving; otherwise
    // a user who is still signed in would land on Home.
    const failure = await signOut()
    if (failure) return showFailure(failure)
    // Signing out takes time, and a user who has moved on to another page meanwhile must not be
    // pulled to Home.
    if (await isStillShown()) NavigationService.navigate('Home')
  })

  return (
    <PageContainer title={t('user.userSetting.accountSetting')}>
      <Sections>
        <SectionGroup>
          <SectionItem to="UserInfo">{t('user.userSetting.userInfoModify')}</SectionItem>
          <SectionItem to="UserCertification">{t('user.userSetting.userCertification')}</SectionItem>
          <SectionItem to="UpdatePassword">{t('user.updatePassword.modifyPassword')}</SectionItem>
          <SectionItem to="UpdatePhone">{t('user.updatePhone.modifyPhone')}</SectionItem>
          <SectionItem to="LogoutCause">{t('user.destroyAccount.logoutAccount')}</SectionItem>
        </SectionGroup>
        <SectionGroup>
          <SectionItem to="AddressManage">{t('trade.address.addressManage')}</SectionItem>
          <SectionItem to="InvoiceList">{t('order.invoice.invoiceManagement')}</SectionItem>
        </SectionGroup>
        <SectionGroup>
          <SectionItem to="PrivacySetting">{t('user.userSetting.privacy')}</SectionItem>
          <SectionItem onPress={() => setChoosingLanguage(true)}>{t('user.setting.changeLanguage')}</SectionItem>
        </SectionGroup>
        <SectionGroup>
          <ArticleItem id={latformTradingRulesId}>{t('user.userSetting.latformTradingRules')}</ArticleItem>
          <LegalItems />
          <SectionItem to="PersonalInfoList">{t('user.document.collected')}</SectionItem>
        </SectionGroup>
        <SectionGroup>
          <SectionItem to="AppSetting">{t('user.userSetting.aboutUs')}</SectionItem>
          <HotlineItem />
        </SectionGroup>
        <Button
          loading={isBusy}
          style={styles.signOut}
          textStyle={styles.signOutText}
          onPress={() => ask(t('user.userSetting.ifSureToLogout'), leave, t('user.userSetting.signOut'))}
        >
          {t('user.userSetting.signOut')}
        </Button>
      </Sections>
      <LanguageSheet visible={isChoosingLanguage} onClose={() => setChoosingLanguage(false)} />
    </PageContainer>
  )
}
