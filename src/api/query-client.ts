import {QueryClient} from '@tanstack/react-query'

/** The answers that screens show. It is emptied when somebody signs out, and when somebody else signs in. */
export const queryClient = new QueryClient({
  // A failure shows its message once, so nothing is asked again by itself; and being offline is an answer too.
  defaultOptions: {queries: {retry: false, networkMode: 'always', refetchOnWindowFocus: false, gcTime: 30 * 60_000}},
})
