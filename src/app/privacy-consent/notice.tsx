import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {links} from '@/platform/links'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {styles} from './style'

export function Notice() {
  const {registrationId, privacyId} = useEnv()
  return (
    <Text style={styles.text}>
      {t('common.privacy.notice', {
        agreement: (
          <Agreement
            id={registrationId}
            title="common.privacy.UserAgreement"
            text="common.privacy.UserAgreementArticle"
          />
        ),
        policy: <Agreement id={privacyId} title="common.privacy.privacy" text="common.privacy.privacyArticle" />,
      })}
    </Text>
  )
}

interface AgreementProps {
  id: number
  title: MessageId
  text: MessageId
}

/** Opens the terms in the phone's browser, because the app may send no requests before the consent. */
function Agreement({id, title, text}: AgreementProps) {
  const {url, envName} = useEnv()
  // The sandbox has no web site. Its "/article/…" would open the app, which would ask for the consent again.
  const site = envName === 'sandbox' ? `${url}/sandbox` : url
  const open = () => links.open(`${site}/article/${id}?title=${t(title)}`).catch(() => {})
  return (
    <Text role="link" style={styles.link} onPress={open}>
      {t(text)}
    </Text>
  )
}
