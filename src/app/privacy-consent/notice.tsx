import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {links} from '@/platform/links'
import {useEnv} from '@/services/environment'
import {t, useLocale} from '@/services/intl'
import {styles} from './style'

// The law wants this text as it is, whatever language the app speaks.

const COLLECTED = `根据《常见类型移动互联网应用程序必要个人信息范围规定》，本系统属于网上购物类应用，基本功能服务为“购买商品”，所收集的必要个人信息为：
1、注册用户移动电话号码；
2、收货人姓名（名称）、地址、联系电话；
3、支付时间、支付金额、支付渠道等支付信息。
为更好地保护您的隐私与信息安全，依据国家相关法律法规及国家标准，我们制定了
`

const RULES = `，特向您说明如下：
1、我们遵循正当、合法、必要的原则收集和使用必要信息；
2、经您授权，我们才会收集您的位置信息，用于向您推荐附近的门店，您可以拒绝授权，也可以随时撤回授权；
3、未经您明示同意，我们不会与第三方共享您的个人信息，也不会将其用于其他用途；
4、您有权访问、更正、删除您的个人信息，也可以注销账号；
5、您使用“一键登录”功能（通过手机号码登录）时，我们会读取设备的IMEI和IMSI，用于运营商号码认证并保障登录安全；
6、为统计使用情况，本应用集成了友盟+移动统计SDK，它会读取设备标识（AndroidID、OAID、GUID），用于生成去标识化的设备标识。

点击“同意”，即可继续使用我们的产品和服务；如您不同意，将无法使用本服务。`

export function Notice() {
  const {registrationId, privacyId} = useEnv()
  const space = useLocale() === 'zh-CN' ? '' : ' '
  return (
    <Text style={styles.text}>
      {COLLECTED}
      <Agreement id={registrationId} title="common.privacy.UserAgreement" text="common.privacy.UserAgreementArticle" />
      {space}
      {t('common.privacy.and')}
      {space}
      <Agreement id={privacyId} title="common.privacy.privacy" text="common.privacy.privacyArticle" />
      {RULES}
    </Text>
  )
}

interface AgreementProps {
  id: number
  title: MessageId
  text: MessageId
}

/** Opens in the phone's browser: the app itself may ask for nothing yet. */
function Agreement({id, title, text}: AgreementProps) {
  const {url, envName} = useEnv()
  // Beside the sandbox there is no web site: at its "/article/…" the app itself would open, and ask for consent again.
  const site = envName === 'sandbox' ? `${url}/sandbox` : url
  const open = () => links.open(`${site}/article/${id}?title=${t(title)}`).catch(() => {})
  return (
    <Text role="link" style={styles.link} onPress={open}>
      {t(text)}
    </Text>
  )
}
