import {QueryClient} from '@tanstack/react-query'

/** Holds the answers that pages show. They are deleted when the user signs out, and when somebody else signs in. */
export const queryClient = new QueryClient({
  // Failed requests are not repeated, because each failure shows its message. "always" lets a request fail without a
  // network instead of waiting for one. A page keeps its answers however long it is covered, and deletes them when it
  // closes.
  defaultOptions: {queries: {retry: false, networkMode: 'always', refetchOnWindowFocus: false, gcTime: Infinity}},
})
