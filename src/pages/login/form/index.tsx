/*
 * Shows the login by SMS code and the login by password under two tabs, which share one consent
 * and one guard against double sending. Each form hands its own `send` to `signIn`, which finishes
 * the login only if something was really sent. A form that has been drawn is later only hidden, so
 * what was typed survives a change of tabs.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {UpdatePrivacy} from '@/components/account/update-privacy'
import {HeaderButton} from '@/components/common/header/header-button'
import {LanguageSwitch} from '@/components/common/language-switch'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useHasBeen} from '@/hooks/use-has-been'
import {useSendOnce} from '@/hooks/use-send-once'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {PasswordLogin} from './password-login'
import {QuickLogin} from './quick-login'
import {styles} from './style'
import {useLeaveWhenSignedIn} from './use-leave-when-signed-in'

/** The login page. It leads back to the page that asked for the login. */
export default function LoginForm() {
  // The index of the tab: 0 is the login by code, 1 the login by password.
  const [tab, setTab] = useState(0)
  // Kept above the forms, so that a tick given in one tab also counts in the other.
  const [agree, setAgree] = useState(false)
  const [signIn, isBusy] = useSendOnce(async (send: () => Promise<boolean>) => {
    // An error thrown by `send` skips `finishLogin` just as false does, and the person stays on
    // the page with the fields as they were.
    if (await send()) await finishLogin()
  })
  const consent = useLeaveWhenSignedIn(isBusy)
  // The password form is drawn only when its tab is opened. Otherwise a browser with a saved password would also fill
  // in the number of the other tab.
  const hasPassword = useHasBeen(tab === 1)

  return (
    <PageContainer
      trackTitle={t('user.common.login')}
      leftContent={<HeaderButton icon="cross" label={t('common.modal.closeBtn')} onPress={NavigationService.goBack} />}
      rightContent={<LanguageSwitch />}
    >
      <Sections>
        <Tabs
          tabs={[{title: t('user.login.quickLogin')}, {title: t('user.login.accountLogin')}]}
          page={tab}
          showActiveLine={false}
          tabsBarWrapStyle={styles.tabs}
          tabsBarStyle={styles.tabRow}
          tabTextStyle={styles.tab}
          tabActiveTextStyle={styles.chosenTab}
          onChange={setTab}
        />
        <View style={tab !== 0 && styles.hidden}>
          <QuickLogin {...{agree, setAgree, signIn, isBusy}} />
        </View>
        {hasPassword && (
          <View style={tab !== 1 && styles.hidden}>
            <PasswordLogin {...{agree, setAgree, signIn, isBusy}} />
          </View>
        )}
      </Sections>
      <UpdatePrivacy {...consent} />
    </PageContainer>
  )
}
