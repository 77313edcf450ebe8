import {useEffect} from 'react'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {storage} from '@/platform/storage'
import {readStoredJson} from '@/utils/stored-json'

/** Once read, the lists live here, so that all pages show the same: the storage only keeps them for the next start. */
const lists = createStore<Record<string, string[] | undefined>>(() => ({}))

async function load(key: string, keepsEmpty: boolean) {
  if (!lists.getState()[key]) {
    const stored = await readStoredJson<unknown[]>(key, [])
    const words = stored.filter((word): word is string => typeof word === 'string' && (!!word || keepsEmpty))
    lists.setState((now) => ({[key]: words, ...now})) // somebody may have been faster
  }
  return lists.getState()[key] ?? []
}

const NONE: string[] = []

/** What was searched for last: at most so many words, the newest first, each once. The phone keeps them under `key`. */
export function useSearchHistory(key: string, limit: number, keepsEmpty = false) {
  const words = useStore(lists, (now) => now[key] ?? NONE)
  useEffect(() => void load(key, keepsEmpty), [key, keepsEmpty])

  async function change(update: (words: string[]) => string[]) {
    const next = update(await load(key, keepsEmpty))
    lists.setState({[key]: next})
    await storage.set(key, JSON.stringify(next)).catch(console.error)
  }

  return {
    /** Without blank ones, which would show nothing. */
    words: words.filter((word) => word.trim()),
    add(word: string) {
      if (word || keepsEmpty) void change((old) => [word, ...old.filter((one) => one !== word)].slice(0, limit))
    },
    clear: () => void change(() => []),
  }
}
