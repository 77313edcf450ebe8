/*
 * Asks for a mobile number and the code sent to it, binds the number to the social account and
 * completes the sign-in. The form collects the proof, and its submit handler runs the steps in
 * order: bind, finish the login, then check the consent to the agreements.
 */
import {
  postApiUserWebThirdPartBindMobileBySmsCode,
  postApiUserWebThirdPartBindMobileSendSmsCode,
} from '@/api/user/third-party'
import {ProofForm} from '@/components/account/proof-form'
import {useOneTimeCode} from '@/components/account/use-one-time-code'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {findSignedInUser, finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {getChannelType} from '@/utils/channel'

/** Adds a mobile number to a social account that is new to the mall, and signs the person in. */
export default function BindAccount() {
  const bind = useOneTimeCode(
    ({mobile, smsCode, prefix}) =>
      postApiUserWebThirdPartBindMobileBySmsCode({
        mobile,
        smsCode,
        prefix,
        thirdAccountParam: {}, // The backend remembers the social account.
        extra: {channelType: getChannelType()},
        isApp: true,
      }),
    findSignedInUser,
  )
  const isStillShown = useStillShown()

  return (
    <PageContainer title={t('user.bindAccount.title')}>
      <Sections>
        <Text style={styles.why}>{t('user.bindAccount.bindAccountForBetter')}</Text>
        <ProofForm
          needs={['mobile', 'smsCode']}
          sendCode={postApiUserWebThirdPartBindMobileSendSmsCode}
          onSubmit={async (proof) => {
            // The order matters: a failed binding throws here, so the login isn't finished and
            // nobody is sent on to another page.
            await bind(proof)
            await finishLogin()
            // The login page asks for the consent to agreements that have changed.
            const {hasAgreeAgreement} = getCommonData().user
            // The consent is read from the common data after `finishLogin`, since a value taken
            // while rendering would date from before the sign-in. The person may have left during
            // the requests, and is then not pulled to the login page.
            if (!hasAgreeAgreement && (await isStillShown())) NavigationService.navigate('Login')
          }}
        >
          {t('user.bindAccount.ok')}
        </ProofForm>
      </Sections>
    </PageContainer>
  )
}

const styles = createStyle({
  why: {
    marginTop: 16,
    marginBottom: 4,
    marginHorizontal: 24,
    fontSize: 14,
    lineHeight: 20,
    color: '$colorTextSecondary',
  },
})
