/*
 * Draws the top of Home: logo, location, search, scanner and customer service over a teal
 * gradient. It takes no props and is memoized, so a redraw of Home passes it by. It changes
 * through its own hooks, that is with the route and with the shared search words.
 */
import {memo, useEffect} from 'react'
import {View} from 'react-native'
import {useFollowStatusBar} from '@/components/common/header/use-follow-status-bar'
import {MallLogo, OnlineMallTitle} from '@/components/common/mall-logo'
import {LocationButton} from '@/components/shortcuts/location-button'
import {ScanButton} from '@/components/shortcuts/scan-button'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {ServiceButton} from '@/components/shortcuts/service-button'
import {themes} from '@/constants/themes'
import {useRouteParams} from '@/hooks/use-route-params'
import {NativeLinearGradient} from '@/kit/gradient'
import {LightStatusBar} from '@/kit/light-status-bar'
import {refresh, useCommonData} from '@/services/common-data'
import {Qualifications} from './qualifications'
import {styles} from './style'

/**
 * These constants live outside the component, so the gradient gets the same objects at each
 * render.
 */
const TEALS = [themes.$linearStart, themes.$linearEnd] as const
/**
 * Fractions of the gradient's size: the colours run from the left edge at 30% of the height to the
 * right edge at 70%.
 */
const FROM = {x: 0, y: 0.3}
const TO = {x: 1, y: 0.7}

export const HomeHeader = memo(function HomeHeader() {
  useFollowStatusBar()
  // The online mall shows its title in place of the location button.
  const isOnlineMall = useRouteParams().businessType === 'bbc'
  const {defaultWord} = useCommonData().searchPlatformCommonWords
  // Asks only while the word is missing. An answer that leaves it unchanged doesn't run the effect
  // again, so there is no loop of requests.
  useEffect(() => {
    if (!defaultWord) void refresh('searchPlatformCommonWords')
  }, [defaultWord])

  return (
    <View style={styles.header}>
      <LightStatusBar />
      <NativeLinearGradient colors={TEALS} start={FROM} end={TO} style={styles.backdrop}>
        <View style={[styles.disc, styles.largeDisc]} />
        <View style={[styles.disc, styles.smallDisc]} />
      </NativeLinearGradient>
      <View style={styles.top}>
        <MallLogo />
        {isOnlineMall ? <OnlineMallTitle /> : <LocationButton variant="home" from="home" />}
      </View>
      <View style={styles.row}>
        <View style={styles.search}>
          <SearchEntry word={defaultWord} from="首页" />
          <ScanButton variant="home" />
        </View>
        <ServiceButton color={themes.$white} />
      </View>
      <Qualifications />
    </View>
  )
})
