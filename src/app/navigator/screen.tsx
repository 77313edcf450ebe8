import {lazy, Suspense, useReducer} from 'react'
import {View} from 'react-native'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {ErrorBoundary} from '../error-boundary'
import {pages} from '../pages'
import {styles} from './style'

const goHome = () => NavigationService.reset({routes: [{name: 'Main'}]})

/** The screen of a route. Its page is loaded when the screen is first shown. */
export function createScreen(name: RouteName) {
  const load = pages[name] ?? (() => import('./unbuilt-page'))
  let Page = lazy(load)
  return function Screen() {
    const [, redraw] = useReducer((tries) => tries + 1, 0)
    // A page that could not be loaded stays so for React: a new try needs a new one.
    const reload = () => {
      Page = lazy(load)
      redraw()
    }
    return (
      <ErrorBoundary onRetry={reload} onHome={goHome}>
        <Suspense fallback={<View style={styles.page} />}>
          <Page />
        </Suspense>
      </ErrorBoundary>
    )
  }
}
