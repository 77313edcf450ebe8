import {useEffect, useState} from 'react'
import {system} from '@/platform/system'
import type {Locale} from '@/services/intl'

const ROOT = '/gallery'

export const LANGUAGES = [
  ['zh-CN', '中文'],
  ['en-US', 'English'],
] as const satisfies [Locale, string][]

export interface Place {
  component?: string
  /** With a language the page shows only the component's states, without the gallery's header. */
  language?: Locale
}

export const addressOf = ({component, language}: Place) =>
  [ROOT, component].filter(Boolean).join('/') + (language ? `?language=${language}` : '')

function fromAddress(): Place {
  const {pathname, search} = window.location
  return {
    component: pathname.startsWith(`${ROOT}/`) ? pathname.slice(ROOT.length + 1) : undefined,
    language: LANGUAGES.find(([language]) => search === `?language=${language}`)?.[0],
  }
}

/** In the browser the address tells what the gallery shows, so links, reloads and the back button work. */
export function usePlace() {
  const [place, setPlace] = useState<Place>(() => (system.isBrowser ? fromAddress() : {}))
  useEffect(() => {
    if (!system.isBrowser) return
    const follow = () => setPlace(fromAddress())
    window.addEventListener('popstate', follow)
    return () => window.removeEventListener('popstate', follow)
  }, [])
  const go = (next: Place) => {
    if (system.isBrowser) window.history.pushState(null, '', addressOf(next))
    setPlace(next)
  }
  return [place, go] as const
}
