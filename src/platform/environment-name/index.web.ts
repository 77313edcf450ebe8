/*
 * Reads the environment's name from the page's meta tag, with the page's own origin as address.
 */
import type {ServedEnvironment} from './types'

export const getServedEnvironment = (): ServedEnvironment | null => ({
  name: document.querySelector<HTMLMetaElement>('meta[name="environment"]')?.content ?? '',
  url: window.location.origin,
})
