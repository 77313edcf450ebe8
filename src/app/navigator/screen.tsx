import {lazy, Suspense} from 'react'
import {View} from 'react-native'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {ErrorBoundary} from '../error-boundary'
import {pages} from '../pages'
import {Placeholder} from './placeholder'
import {styles} from './style'

const goHome = () => NavigationService.reset({routes: [{name: 'Main'}]})

/** The screen of a route. Its page is loaded when the screen is first shown. */
export function createScreen(name: RouteName) {
  const load = pages[name]
  if (!load) return Placeholder
  let Page = lazy(load)
  return function Screen() {
    // A page that could not be loaded stays so for React: a new try needs a new one.
    const reload = () => (Page = lazy(load))
    return (
      <ErrorBoundary onRetry={reload} onHome={goHome}>
        <Suspense fallback={<View style={styles.page} />}>
          <Page />
        </Suspense>
      </ErrorBoundary>
    )
  }
}
