/*
 * Sets up navigation for the mall and draws the navigator, the update prompt and the design
 * reader. The first route comes from firstPage unless an early link takes its place. Once the
 * container is ready, and after each change of its state, the shopping mode follows the page and
 * missing slots are loaded.
 */
import {DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {MALL_NAME} from '@/constants/names'
import {themes} from '@/constants/themes'
import {DesignReader} from '@/design/reader'
import {prepareAdvertisement} from '@/services/advertisement'
import {loadMissingSlots} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {stateOf} from '@/services/links'
import {installPathRouter} from '@/services/links/path-intercept'
import {askOnceKnown} from '@/services/login/by-link'
import {NavigationService} from '@/services/navigation'
import {followPage} from '@/services/shopping-mode'
import {getEarlyLink} from './early-link'
import {Navigator} from './navigator'
import {createLinking} from './navigator/linking'
import {UpdatePrompt} from './update-prompt'

export type FirstPage = 'Main' | 'Guide' | 'Advertisement' | 'UserCenter'

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: themes.$colorBackground}}

function onRouteChange() {
  followPage()
  void loadMissingSlots()
}

export function Mall({firstPage}: {firstPage: FirstPage}) {
  const {host, prefixes} = useEnv()
  useEffect(() => {
    // The picture is for the next start, so it can wait until this one is over.
    const timer = setTimeout(prepareAdvertisement, 1000)
    // If the mall is unmounted within the first second, the picture isn't prepared.
    return () => clearTimeout(timer)
  }, [])
  // The linking is made once, from the prefixes of the first draw, and later changes of the
  // environment don't replace it.
  const [linking] = useState(() => createLinking(prefixes))
  // While Home is being prepared, a link can still come.
  const [startRoute] = useState<FirstPage>(() => (getEarlyLink() ? 'Main' : firstPage))
  // For 'Main' the initial state stays undefined, so the container can take it from the link. A
  // given state would override the link: with firstPage 'Advertisement' and an early link,
  // startRoute is 'Main' and the link's page opens.
  return (
    <>
      <NavigationContainer
        ref={NavigationService.setTopLevelNavigator}
        theme={theme}
        linking={linking}
        initialState={startRoute === 'Main' ? undefined : stateOf(startRoute)}
        documentTitle={{formatter: (options) => (options?.title ? `${options.title} - ${MALL_NAME}` : MALL_NAME)}}
        onReady={() => {
          installPathRouter(host)
          // The container doesn't report its first state as a change, so the first route is
          // handled here.
          onRouteChange()
          void askOnceKnown()
        }}
        onStateChange={onRouteChange}
      >
        <Navigator />
      </NavigationContainer>
      <UpdatePrompt />
      <DesignReader />
    </>
  )
}
