import {QueryClientProvider} from '@tanstack/react-query'
import type {PropsWithChildren} from 'react'
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context'
import {queryClient} from '@/api/query-client'
import {Portal} from '@/kit/portal'
import {ThemeManager} from '@/kit/theme'
import {KitLanguage} from '@/services/intl'

/**
 * Tells the styles how high the status bar is. Some iPhones know that only once the first view is there. While a camera
 * or a video fills the screen, there may be no status bar, but the pages behind it stay as they are.
 */
function TopInset({children}: PropsWithChildren) {
  const {top} = useSafeAreaInsets()
  if (top > 0) ThemeManager.replace({$safeTopInset: top})
  return children
}

/** These wrap every screen, even the privacy consent. So nothing in them may send a request. */
export const Providers = ({children}: PropsWithChildren) => (
  <KitLanguage>
    <SafeAreaProvider>
      <TopInset>
        <QueryClientProvider client={queryClient}>
          <Portal.Host>{children}</Portal.Host>
        </QueryClientProvider>
      </TopInset>
    </SafeAreaProvider>
  </KitLanguage>
)
