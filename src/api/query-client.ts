import {QueryClient} from '@tanstack/react-query'

/** The answers that screens show. Empty it with `clear()` when the user changes. */
export const queryClient = new QueryClient({
  // A failure shows its message once, so nothing is asked again by itself; and being offline is an answer too.
  defaultOptions: {queries: {retry: false, networkMode: 'always', refetchOnWindowFocus: false, gcTime: 30 * 60_000}},
})
