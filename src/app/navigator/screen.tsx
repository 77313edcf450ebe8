import type {ComponentType} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {aliasRoutes, mainRoutes, memberPages} from '@/constants/routes'
import type {PageName} from '@/constants/routes'
import {useMayShow} from '@/hooks/use-may-show'
import {useLayersOfPage} from '@/kit/portal/page-in-front'
import {ThemeManager} from '@/kit/theme'
import {later} from '@/platform/later'
import {setPageFile} from '@/platform/shared-script'
import {untilStarted} from '@/services/common-data'
import {useLocale} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {ErrorBoundary} from '../error-boundary'
import {pages} from '../pages'
import type {PageFile} from '../pages'
import {LoadingPage} from './loading-page'

const goHome = () => NavigationService.reset({routes: [{name: 'Main'}]})

/**
 * These pages are the same for everybody at first, so they open at once. All others wait until the app knows who is
 * signed in.
 */
const FOR_ALL: PageName[] = ['Advertisement', 'AliasMarket', 'Guide', 'Market']

const forMembers = (Page: ComponentType) =>
  function ForMembers() {
    return useMayShow() && <Page />
  }

async function loadPage(name: PageName, file: () => Promise<PageFile>) {
  const [page] = await Promise.all([file(), FOR_ALL.includes(name) || untilStarted()])
  return memberPages.includes(name) ? {default: forMembers(page.default)} : page
}

/**
 * When the language changes, every page is drawn anew, which empties its fields. The same happens if a phone shows its
 * status bar only after the first page. The login page, where guests change the language, keeps its fields.
 */
const KEEPS_FIELDS: PageName = 'Login'

export function createScreen(name: PageName) {
  const file = pages[name]
  const loading = () => <LoadingPage isTab={name in mainRoutes || name in aliasRoutes} />
  const Page = typeof file === 'function' ? later(() => loadPage(name, file), {loading}) : file.default
  if ('preload' in Page) setPageFile(name, Page.preload)
  return function Screen() {
    useLayersOfPage()
    useSafeAreaInsets() // This draws the screen again after a change of the token.
    const look = `${useLocale()} ${ThemeManager.get('$safeTopInset') !== 0}`
    return (
      <ErrorBoundary key={name === KEEPS_FIELDS ? name : look} onHome={goHome}>
        <Page />
      </ErrorBoundary>
    )
  }
}
