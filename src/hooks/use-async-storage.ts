import {useCallback, useEffect, useState} from 'react'
import {storage} from '@/platform/storage'

/**
 * Whether the phone keeps a text under this name, as it was when the component appeared; and what removes or writes it.
 * `value` is what gets written, else the name itself.
 */
export function useAsyncStorage(key: string, value = key) {
  const [isThere, setThere] = useState(false)
  useEffect(() => {
    let isWanted = true
    storage.get(key).then(
      (text) => isWanted && setThere(!!text),
      () => isWanted && setThere(false),
    )
    return () => {
      isWanted = false
    }
  }, [key])
  const remove = useCallback(() => storage.remove(key), [key])
  const set = useCallback(() => storage.set(key, value), [key, value])
  return [isThere, remove, set] as const
}

/** Removes it when the component appears. */
export function useDelAsyncStorage(key: string) {
  useEffect(() => void storage.remove(key).catch(console.error), [key])
}
