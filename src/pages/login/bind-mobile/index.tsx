import {
  postApiUserWebThirdPartBindMobileBySmsCode,
  postApiUserWebThirdPartBindMobileSendSmsCode,
} from '@/api/user/third-party'
import {ProofForm} from '@/components/account/proof-form'
import {useCodeLogin} from '@/components/account/use-code-login'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {leaveLogin, reloadUser} from '@/services/login'
import {createStyle} from '@/utils/style'
import {getChannelType} from '@/utils/channel'

/** Adds a mobile number to a social account that is new to the mall, and signs the person in. */
export default function BindAccount() {
  const bind = useCodeLogin(({mobile, smsCode, prefix}) =>
    postApiUserWebThirdPartBindMobileBySmsCode({
      mobile,
      smsCode,
      prefix,
      thirdAccountParam: {}, // The backend remembers the social account.
      extra: {channelType: getChannelType()},
      isApp: true,
    }),
  )
  return (
    <PageContainer title={t('user.bindAccount.title')}>
      <Sections>
        <Text style={styles.why}>{t('user.bindAccount.bindAccountForBetter')}</Text>
        <ProofForm
          needs={['mobile', 'smsCode']}
          sendCode={postApiUserWebThirdPartBindMobileSendSmsCode}
          onSubmit={async (proof) => {
            await bind(proof)
            await reloadUser()
            await leaveLogin()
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
