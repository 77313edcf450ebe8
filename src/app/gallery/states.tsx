/*
 * Draws all demos of one component in a given language. States switches the app's language and
 * waits for it, Loaded fetches the demos' module, and Drawn shows each demo under its name. One
 * error boundary surrounds the whole and another each demo, so a broken demo leaves its neighbours
 * on the screen.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {Demos} from '@/kit/demo'
import {KeyboardScrollView} from '@/kit/keyboard-scroll-view'
import {Text} from '@/kit/text'
import {later} from '@/platform/later'
import {changeLanguage, useLocale} from '@/services/intl'
import type {Locale} from '@/services/intl'
import {ErrorBoundary} from '../error-boundary'
import type {Component} from './demos'
import {styles} from './style'

interface Props {
  component: Component
  language: Locale
}

export function States({component, language}: Props) {
  const {bottom} = useSafeAreaInsets()
  // Until the switch has taken effect nothing is drawn, so no demo starts in the former language.
  const isReady = useLocale() === language
  useEffect(() => void changeLanguage(language), [language])
  if (!isReady) return null
  return (
    <KeyboardScrollView style={styles.states} contentContainerStyle={{paddingBottom: bottom + 24}}>
      <ErrorBoundary>
        <Loaded component={component} />
      </ErrorBoundary>
    </KeyboardScrollView>
  )
}

function Loaded({component}: Pick<Props, 'component'>) {
  // The state keeps one component type for as long as this is mounted. Calling later at each draw
  // would make a new type each time, and React would mount the demos anew.
  const [All] = useState(() =>
    later(async () => {
      const {default: demos} = await component.load()
      return {default: () => <Drawn demos={demos} />}
    }),
  )
  return <All />
}

function Drawn({demos}: {demos: Demos}) {
  return Object.entries(demos).map(([name, Demo]) => (
    <View key={name} role="region" aria-label={name}>
      <Text style={styles.stateName} role="heading">
        {name}
      </Text>
      <View style={styles.state}>
        <ErrorBoundary>
          <Demo />
        </ErrorBoundary>
      </View>
    </View>
  ))
}
