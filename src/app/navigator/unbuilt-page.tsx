import {useState} from 'react'
import {useRoute} from '@react-navigation/native'
import {postApiUserWebLoginBuyerIdentify} from '@/api/user/login'
import type {RouteName} from '@/constants/routes'
import {Button} from '@/kit/button'
import {useEnv} from '@/services/environment'
import {useIntl} from '@/services/intl'
import {finishLogin} from '@/services/login'
import {Placeholder} from './placeholder'
import {styles} from './style'
import {titles} from './unbuilt-titles'

/** "ASDetail" → "AS Detail" */
const inWords = (name: string) => name.replace(/(.)(?=[A-Z][a-z])/g, '$1 ')

/** The placeholder of any route but a tab. It is loaded like a page, so that the start does without the titles. */
export default function UnbuiltPage() {
  const name = useRoute().name as RouteName
  const {locale} = useIntl()
  const {envName} = useEnv()
  return (
    <Placeholder title={(locale === 'zh-CN' && titles[name]) || inWords(name)}>
      {name === 'Login' && envName === 'sandbox' && <SandboxLogin />}
    </Placeholder>
  )
}

/** Signs in the sandbox's only shopper, as long as there is no login page. */
function SandboxLogin() {
  const {formatMessage} = useIntl()
  const [isBusy, setBusy] = useState(false)
  const signIn = async () => {
    setBusy(true)
    try {
      await postApiUserWebLoginBuyerIdentify({identify: '19900001234', password: 'sandbox123'})
      await finishLogin()
    } catch {
      setBusy(false)
    }
  }
  return (
    <Button type="primary" size="large" capsule style={styles.signIn} disabled={isBusy} onPress={signIn}>
      {formatMessage({id: 'user.common.login', defaultMessage: '登录'})}
    </Button>
  )
}
