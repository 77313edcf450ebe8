import {useEffect} from 'react'
import {Pressable, View} from 'react-native'
import {useNavigation} from '@react-navigation/native'
import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import {Icon} from '@/components/common/icon'
import {PageContainer} from '@/components/common/page-container'
import {CONTACT_PHONE} from '@/constants/environments'
import {Button} from '@/kit/button'
import {Image} from '@/kit/image'
import {permissions} from '@/platform/permissions'
import {system} from '@/platform/system'
import {defineMessages, FormattedMessage, useIntl} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {callPhone} from '@/utils/call-phone'
import {styles} from './style'

const texts = defineMessages({
  title: {id: 'common.upgrade.title', defaultMessage: '升级公告'},
  closed: {id: 'common.upgrade.closed', defaultMessage: '升级期间暂时无法访问'},
  phone: {id: 'common.upgrade.phone', defaultMessage: '客服电话：{phone}'},
  retry: {id: 'common.upgrade.retry', defaultMessage: '重新进入'},
  scan: {id: 'common.scan.title', defaultMessage: '扫一扫'},
})

async function scan() {
  if (system.os === 'android' && !(await permissions.request('camera'))) return
  NavigationService.navigate('ScanPage')
}

const retry = () => NavigationService.reset({routes: [{name: 'Main'}]})

/** The backend is closed for maintenance. Nothing behind this page can be reached. */
export default function Upgrade() {
  const {formatMessage} = useIntl()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()

  useEffect(() => {
    const timer = setTimeout(() => {
      const state = navigation.getState()
      navigation.reset({...state, index: 0, routes: state.routes.filter(({name}) => name === 'Upgrade')})
    }, 100)
    return () => clearTimeout(timer)
  }, [navigation])

  const scanButton = (
    <Pressable
      role="button"
      aria-label={formatMessage(texts.scan)}
      style={({pressed}) => [styles.scan, pressed && styles.pressed]}
      onPress={() => scan().catch(console.error)}
    >
      <Icon type="scan" size={25} style={styles.scanIcon} />
    </Pressable>
  )
  return (
    <PageContainer title={formatMessage(texts.title)} leftContent={scanButton}>
      <View style={styles.notice}>
        <Image source={require('@/images/upgrading.webp')} style={styles.picture} />
        <FormattedMessage {...texts.closed} style={styles.text} />
        {!!CONTACT_PHONE && (
          <Pressable role="link" style={styles.phone} onPress={() => callPhone(CONTACT_PHONE)}>
            <FormattedMessage {...texts.phone} values={{phone: CONTACT_PHONE}} style={styles.text} />
          </Pressable>
        )}
        <Button type="secondary" size="large" capsule style={styles.retry} onPress={retry}>
          {formatMessage(texts.retry)}
        </Button>
      </View>
    </PageContainer>
  )
}
