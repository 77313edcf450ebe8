import {useEffect, useState} from 'react'
import {storage} from '@/platform/storage'
import {readStoredJson} from '@/utils/stored-json'

const read = async (key: string) =>
  (await readStoredJson<unknown[]>(key, [])).filter((word): word is string => typeof word === 'string' && !!word)

/** What was searched for last: at most so many words, the newest first, each once. The phone keeps them under `key`. */
export function useSearchHistory(key: string, limit: number) {
  const [words, setWords] = useState<string[]>([])
  useEffect(() => void read(key).then(setWords), [key])

  async function change(update: (words: string[]) => string[]) {
    const next = update(await read(key)) // another page may have written there
    setWords(next)
    await storage.set(key, JSON.stringify(next)).catch(console.error)
  }

  return {
    words,
    add(word: string) {
      if (word) void change((old) => [word, ...old.filter((one) => one !== word)].slice(0, limit))
    },
    clear: () => void change(() => []),
  }
}
