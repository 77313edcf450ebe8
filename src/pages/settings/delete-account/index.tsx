import {useState} from 'react'
import {postApiBasicUserSendDestroySms as sendCode} from '@/api/basic/account-deletion'
import {putApiUserWebUserDestroy as deleteAccount} from '@/api/user/account'
import {accountTexts} from '@/components/account/phone-proof/texts'
import {ProofForm} from '@/components/account/proof-form'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useAccount} from '@/pages/settings/shared/use-account'
import {t} from '@/services/intl'
import {findSignedInUser, forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {successModal} from '@/utils/dialogs'
import {Notice} from './notice'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DestroyAccount: {
      /** The code of the chosen reason. 0 means that the user prefers not to say. */
      SelectedId?: number
      InputItemText?: string
      /**
       * Whether the user has agreed to the terms at the end of their article. Links carry only texts, so they can't set
       * this record.
       */
      confirm?: {isAgreed: boolean}
    }
  }
}

const texts = {
  ...accountTexts,
  captcha: {...accountTexts.captcha, placeholder: 'user.common.imageVerificationCode'},
} as const

export default function DestroyAccount() {
  const {mobile = ''} = useAccount()
  const params = useRouteParams<'DestroyAccount'>({SelectedId: 'number', confirm: 'object'})
  const {SelectedId, InputItemText: reason = ''} = params
  useLeaveEmptyPage(SelectedId === undefined, () => NavigationService.replace('LogoutCause'))
  const [isWarned, setWarned] = useState(false)
  const deleteOnce = useSafeRetry(async () => !(await findSignedInUser()))

  return (
    <PageContainer title={t('user.destroyAccount.logoutAccount')}>
      <Sections>
        {isWarned ? (
          <ProofForm
            ownNumber={mobile}
            texts={texts}
            sendCode={({token, mobile, captcha}) => sendCode({token, mobile, captcha})}
            onSubmit={async ({mobile, captcha, smsCode}) => {
              const request = {ansNo: SelectedId || null, reason, mobile, captcha, smsCode}
              // If the answer got lost, all that is known is that nobody is signed in any more.
              const isUnsure = await deleteOnce(async () => void (await deleteAccount(request)), reason)
              await forgetUser()
              showDeleted(!!isUnsure)
            }}
          >
            {t('user.destroyAccount.completeLogout')}
          </ProofForm>
        ) : (
          <Notice mobile={mobile} params={params} onAgree={() => setWarned(true)} />
        )}
      </Sections>
    </PageContainer>
  )
}

const showDeleted = (isUnsure: boolean) =>
  successModal(
    t(isUnsure ? 'user.destroyAccount.probablyDeleted' : 'user.destroyAccount.logoutSuccessful'),
    t(isUnsure ? 'user.destroyAccount.loginMayRegister' : 'user.destroyAccount.pleaseRegisterAgain'),
    () => NavigationService.navigate('Home'),
    // The user is signed out by then and must leave this page, so the message belongs to the whole app.
    {isOkFilled: true, ofApp: true},
  )
