import {useEffect, useState} from 'react'
import {DeviceEventEmitter, Image, Pressable, View} from 'react-native'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import {usePageTitle} from '@/platform/page-title'
import {ADVERTISEMENT_EVENT_KEY, takeAdvertisement} from '@/services/advertisement'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {resolvePath, stateOf} from '@/services/links'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import {parseUrl} from '@/utils/url'
import {styles} from './style'

const SECONDS = 3
const HOME = {screen: 'Home'}

function leave() {
  NavigationService.replace('Main', HOME)
  DeviceEventEmitter.emit(ADVERTISEMENT_EVENT_KEY)
}

/** The operator's picture that shows between the start and Home. */
export default function Advertisement() {
  const {host} = useEnv()
  const [shown, setShown] = useState<Awaited<ReturnType<typeof takeAdvertisement>>>(null)
  const [seconds, setSeconds] = useState(SECONDS)
  const isInFront = useIsScreenShown()
  const isStillShown = useStillShown()
  usePageTitle(t('common.advertisement.title'))

  useEffect(() => {
    const show = async () => {
      const found = await takeAdvertisement().catch(() => null)
      if (found) setShown(found)
      else if (await isStillShown()) leave()
    }
    void show()
  }, [isStillShown])

  useEffect(() => {
    if (!isInFront) return // The page above this one must not be replaced.
    if (!seconds) return leave()
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000)
    return () => clearTimeout(timer)
  }, [seconds, isInFront])

  const link = shown?.startUpURL?.trim() ?? ''
  const {hostname, url} = parseUrl(link)
  const open = () => {
    const {routes} = hostname === host ? resolvePath(url) : stateOf('Activity', {path: link})
    NavigationService.reset({routes: [{name: 'Main', params: HOME}, ...routes]})
  }

  return (
    <View style={styles.page}>
      {shown && (
        // Besides the mall's pages, this opens the sites below its host, such as a campaign's. Other links do nothing.
        <Pressable
          style={styles.picture}
          role="link"
          aria-label={t('common.advertisement.open')}
          disabled={!`.${hostname}`.endsWith(`.${host}`)}
          onPress={open}
        >
          <Image source={{uri: shown.picture}} resizeMode="cover" style={styles.picture} />
        </Pressable>
      )}
      <Pressable role="button" style={({pressed}) => [styles.skip, pressed && styles.pressed]} onPress={leave}>
        <View style={styles.skipShape}>
          <Text style={styles.skipText}>
            {t('common.advertisement.skip')}
            {seconds}s
          </Text>
        </View>
      </Pressable>
    </View>
  )
}
