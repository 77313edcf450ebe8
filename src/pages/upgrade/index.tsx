/*
 * Shows a maintenance notice with buttons to scan and to retry and, if a number is set, a link
 * that calls it. Shortly after it opens, the page takes the other routes out of its navigator, so
 * there is nothing to go back to. Retrying therefore can't go back either, and starts again from
 * Main.
 */
import {useEffect} from 'react'
import {Pressable} from 'react-native'
import {useNavigation} from '@react-navigation/native'
import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {CONTACT_PHONE} from '@/constants/environments'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {permissions} from '@/platform/permissions'
import {system} from '@/platform/system'
import {t} from '@/services/intl'
import {NavigationService, createStillShown} from '@/services/navigation'
import {callPhone} from '@/utils/call-phone'
import {styles} from './style'

async function scan() {
  // Created before the wait for the permission, so that a late answer doesn't open the scanner
  // after the user has left this page.
  const isStillShown = createStillShown()
  // Only Android is asked for the camera here. A refusal ends the scan quietly.
  if (system.os === 'android' && !(await permissions.request('camera'))) return
  if (await isStillShown()) NavigationService.navigate('ScanPage')
}

const retry = () => NavigationService.reset({routes: [{name: 'Main'}]})

/**
 * Shows while the backend is closed for maintenance. The pages below this one are removed, because none of them would
 * work.
 */
export default function Upgrade() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()

  useEffect(() => {
    const timer = setTimeout(() => {
      // Read when the timer fires and not when the page mounts, so that changes to the routes in
      // between are included.
      const state = navigation.getState()
      // Main, Orders, Upgrade with index 2 becomes Upgrade with index 0. The index has to change
      // together with the list, or it would point past the end. The route object is kept with its
      // key, so this page isn't mounted anew.
      navigation.reset({...state, index: 0, routes: state.routes.filter(({name}) => name === 'Upgrade')})
    }, 100)
    // Leaving within the 100 ms cancels the reset, which would otherwise act on a state that may
    // no longer hold this page.
    return () => clearTimeout(timer)
  }, [navigation])

  const scanButton = (
    <HeaderButton icon="scan" label={t('common.scan.title')} onPress={() => scan().catch(console.error)} />
  )
  const phone = (
    <Pressable role="link" style={styles.phone} onPress={() => callPhone(CONTACT_PHONE)}>
      <Text style={styles.phoneText}>{t('common.upgrade.phone', {phone: CONTACT_PHONE})}</Text>
    </Pressable>
  )
  return (
    <PageContainer title={t('common.upgrade.title')} leftContent={scanButton}>
      <NoData
        picture={<Image source={require('@/images/upgrading.webp')} style={styles.picture} />}
        text={t('common.upgrade.closed')}
        hint={!!CONTACT_PHONE && phone}
        actions={[{text: t('common.upgrade.retry'), onPress: retry}]}
      />
    </PageContainer>
  )
}
