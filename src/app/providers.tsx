import {QueryClientProvider} from '@tanstack/react-query'
import type {PropsWithChildren} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {queryClient} from '@/api/query-client'
import {Portal} from '@/kit/portal'
import {KitLanguage} from '@/services/intl'

/** These wrap every screen, even the privacy consent. So nothing in them may send a request. */
export const Providers = ({children}: PropsWithChildren) => (
  <KitLanguage>
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Portal.Host>{children}</Portal.Host>
      </QueryClientProvider>
    </SafeAreaProvider>
  </KitLanguage>
)
