import {useRoute} from '@react-navigation/native'
import {postApiUserWebLoginBuyerIdentify} from '@/api/user/login'
import type {RouteName} from '@/constants/routes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {useEnv} from '@/services/environment'
import {t, useLocale} from '@/services/intl'
import {finishLogin} from '@/services/login'
import {Placeholder} from './placeholder'
import {styles} from './style'
import {titles} from './unbuilt-titles'

/** "ASDetail" → "AS Detail" */
const inWords = (name: string) => name.replace(/(.)(?=[A-Z][a-z])/g, '$1 ')

/** The placeholder of any route but a tab. It is loaded like a page, so that the start does without the titles. */
export default function UnbuiltPage() {
  const name = useRoute().name as RouteName
  const locale = useLocale()
  const {envName} = useEnv()
  return (
    <Placeholder title={(locale === 'zh-CN' && titles[name]) || inWords(name)}>
      {name === 'Login' && envName === 'sandbox' && <SandboxLogin />}
    </Placeholder>
  )
}

/** Signs in the sandbox's shopper, as long as there is no login page. */
function SandboxLogin() {
  const [signIn, isBusy] = useSendOnce(async () => {
    await postApiUserWebLoginBuyerIdentify({identify: '19900001234', password: 'sandbox123'})
    await finishLogin()
  })
  return (
    <Button type="primary" size="large" capsule style={styles.signIn} disabled={isBusy} onPress={signIn}>
      {t('user.common.login')}
    </Button>
  )
}
