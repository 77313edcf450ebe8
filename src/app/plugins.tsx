import {QueryClientProvider} from '@tanstack/react-query'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {queryClient} from '@/api/query-client'
import {designPlugin} from '@/design/plugin'
import {Portal} from '@/kit/portal'
import {dravel} from '@/services/container'
import {i18nPlugin} from '@/services/intl'
import {UpdatePrompt} from './update-prompt'

const ASKS_BACKEND = true

/** What the whole app stands in, the first one outermost. What asks the backend waits for the person's consent. */
export const plugins = dravel
  .plugin(i18nPlugin)
  .plugin(designPlugin)
  .plugin({component: SafeAreaProvider})
  .plugin({component: QueryClientProvider, props: {client: queryClient}})
  .plugin({component: Portal.Host})
  .plugin(() => ({component: UpdatePrompt}), ASKS_BACKEND)
