import {aliasRoutes, mainRoutes} from '@/constants/routes'
import type {PageName} from '@/constants/routes'
import {useLayersOfPage} from '@/kit/portal/page-in-front'
import {later} from '@/platform/later'
import {setNextPage} from '@/platform/shared-script'
import {useLocale} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {ErrorBoundary} from '../error-boundary'
import {pages} from '../pages'
import {LoadingPage} from './loading-page'

const goHome = () => NavigationService.reset({routes: [{name: 'Main'}]})

/** The screen of a route. */
export function createScreen(name: PageName) {
  const file = pages[name]
  const loading = () => <LoadingPage isTab={name in mainRoutes || name in aliasRoutes} />
  const Page = typeof file === 'function' ? later(file, {loading}) : file.default
  if (name === 'ItemDetail' && 'preload' in Page) setNextPage(Page.preload)
  return function Screen() {
    useLayersOfPage()
    return (
      <ErrorBoundary key={useLocale()} onHome={goHome}>
        <Page />
      </ErrorBoundary>
    )
  }
}
