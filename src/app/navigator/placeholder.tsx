import {use, useState} from 'react'
import {View} from 'react-native'
import {NavigationRouteContext} from '@react-navigation/native'
import {post} from '@/api/endpoint'
import {aliasRoutes, mainRoutes} from '@/constants/routes'
import {PageContainer} from '@/components/common/page-container'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {useEnv} from '@/services/environment'
import {finishLogin} from '@/services/login'
import {styles} from './style'

/** Stands for a page that is not built yet. */
export function Placeholder() {
  const {name = ''} = use(NavigationRouteContext) ?? {}
  const isTab = name in mainRoutes || name in aliasRoutes
  return (
    <PageContainer title={name} leftContent={isTab ? null : undefined}>
      <View style={styles.notYet}>
        <Text style={styles.notYetText}>页面建设中</Text>
        {name === 'Login' && <SandboxLogin />}
      </View>
    </PageContainer>
  )
}

const identify = post<void, {identify: string; password: string}>('/api/user/web/login/buyer/identify')

/** Signs in the sandbox's only shopper, as long as there is no login page. */
function SandboxLogin() {
  const {envName} = useEnv()
  const [isBusy, setBusy] = useState(false)
  const signIn = async () => {
    setBusy(true)
    try {
      await identify({identify: '19900001234', password: 'sandbox123'})
      await finishLogin()
    } catch {
      setBusy(false)
    }
  }
  if (envName !== 'sandbox') return null
  return (
    <Button type="primary" disabled={isBusy} onPress={signIn}>
      登录
    </Button>
  )
}
