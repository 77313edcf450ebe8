import type {ServedEnvironment} from './types'

export function getServedEnvironment(): ServedEnvironment | null {
  const name = document.querySelector<HTMLMetaElement>('meta[name="environment"]')?.content
  return name ? {name, url: window.location.origin} : null
}
