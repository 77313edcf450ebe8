import {DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {MALL_NAME} from '@/constants/names'
import {themes} from '@/constants/themes'
import {getAdvertisement} from '@/services/advertisement'
import {loadStartSlots, untilStarted} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {supportPathRouter} from '@/services/links/path-intercept'
import {getAsker, restartPage} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {followPage} from '@/services/shopping-mode'
import {getEarlyLink} from './early-link'
import {Navigator} from './navigator'
import {createLinking} from './navigator/linking'

export type FirstPage = 'Main' | 'Guide' | 'Advertisement'

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: themes.$colorBackground}}

function onRouteChange() {
  getAsker() // notes since when this page shows
  followPage()
  void loadStartSlots() // whatever the start got no answer for
}

/** Everything behind the consent screen. */
export function Mall({firstPage}: {firstPage: FirstPage}) {
  const {host, prefixes} = useEnv()
  useEffect(() => {
    const timer = setTimeout(getAdvertisement, 1000) // the next start's picture can wait until this one is over
    return () => clearTimeout(timer)
  }, [])
  useEffect(() => void untilStarted().then(restartPage), [])
  const [linking] = useState(() => createLinking(prefixes))
  // A link can come up to the last moment, while Home's page is awaited.
  const [startRoute] = useState<FirstPage>(() => (getEarlyLink() ? 'Main' : firstPage))
  return (
    <NavigationContainer
      ref={NavigationService.setTopLevelNavigator}
      theme={theme}
      linking={linking}
      initialState={startRoute === 'Main' ? undefined : {routes: [{name: startRoute}]}}
      documentTitle={{formatter: (options) => (options?.title ? `${options.title} - ${MALL_NAME}` : MALL_NAME)}}
      onReady={() => {
        supportPathRouter(host)
        onRouteChange()
      }}
      onStateChange={onRouteChange}
    >
      <Navigator startRoute={startRoute} />
    </NavigationContainer>
  )
}
