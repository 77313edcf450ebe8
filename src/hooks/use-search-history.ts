import {useEffect} from 'react'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {readStoredJson} from '@/utils/stored-json'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** By storage key. The words live here so that all pages show the same. */
    searchHistory: Partial<Record<StoredKey, string[]>>
  }
}

async function load(key: StoredKey, keepsEmpty: boolean) {
  if (!getCommonData().searchHistory[key]) {
    const stored = await readStoredJson<unknown[]>(key, [])
    const words = stored.filter((word): word is string => typeof word === 'string' && (!!word || keepsEmpty))
    // Another page may have loaded the words in the meantime.
    await refresh('searchHistory', (now) => ({[key]: words, ...now}))
  }
  return getCommonData().searchHistory[key] ?? []
}

/** The newest word comes first, and each only once. */
export function useSearchHistory(key: StoredKey, limit: number, keepsEmpty = false) {
  const {[key]: words = []} = useCommonData().searchHistory
  useEffect(() => void load(key, keepsEmpty), [key, keepsEmpty])

  async function change(update: (words: string[]) => string[]) {
    const next = update(await load(key, keepsEmpty))
    await refresh('searchHistory', (now) => ({...now, [key]: next}))
    await storage.set(key, JSON.stringify(next))
  }

  return {
    words: words.filter((word) => word.trim()),
    add(word: string) {
      if (word || keepsEmpty) void change((old) => [word, ...old.filter((one) => one !== word)].slice(0, limit))
    },
    clear: () => void change(() => []),
  }
}
