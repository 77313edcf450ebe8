import {getAppVersionName} from '@/platform/app-info'
import {storage} from '@/platform/storage'
import {getCurrentLocale} from '@/services/intl'
import {readJson} from '@/utils/json'
import {fromKept, toKept} from './formats'
import type {DesignData} from './formats'

// Keeps the front page of each scope for the next start. The phone keeps only what the operator has laid out, no prices
// and no personal data.

interface KeptPage {
  scope: string
  host: string
  path: string
  data: DesignData
}

interface Stored extends Omit<KeptPage, 'scope' | 'data'> {
  /** The app's version and language. If one of them has changed, the page isn't used. */
  madeFor: string
  page: ReturnType<typeof toKept>
}

const SCOPES = ['scope', 'o2o', 'bbc'] as const
const keyOf = (scope: string) => `designPage.${scope as (typeof SCOPES)[number]}` as const

/** The storage key that exists until kept pages have been shown for `TRIAL_MS`. */
const TRIAL = 'designPage.trial'
const TRIAL_MS = 3000

/** An Android phone can't read a record of 2 MB, and a character may take three bytes. */
const MAX_CHARACTERS = 400_000

const getMadeFor = async () => `${getAppVersionName()} ${await getCurrentLocale()}`

export const forgetPages = (scopes: readonly string[] = SCOPES) => storage.removeMultiple(scopes.map(keyOf))

async function store({scope, host, path, data}: KeptPage) {
  const stored: Stored = {madeFor: await getMadeFor(), host, path, page: toKept(data)}
  const text = JSON.stringify(stored)
  await (text.length > MAX_CHARACTERS ? forgetPages([scope]) : storage.set(keyOf(scope), text))
}

export const keepPage = (page: KeptPage) => store(page).catch(() => {})

async function isOnTrial() {
  // A kept page that makes the whole app crash must not do so at every start.
  if (await storage.get(TRIAL)) {
    await storage.remove(TRIAL)
    return true
  }
  await storage.set(TRIAL, '1')
  setTimeout(() => storage.remove(TRIAL), TRIAL_MS)
  return false
}

export async function readKeptPages(): Promise<KeptPage[]> {
  try {
    const [madeFor, texts] = await Promise.all([getMadeFor(), storage.getMultiple(SCOPES.map(keyOf))])
    const pages = texts.flatMap(([, text], index) => {
      const stored = readJson<Stored | null>(text, null)
      if (stored?.madeFor !== madeFor) return []
      return [{scope: SCOPES[index]!, host: stored.host, path: stored.path, data: fromKept(stored.page)}]
    })
    return pages.length && (await isOnTrial()) ? [] : pages
  } catch {
    return []
  }
}
