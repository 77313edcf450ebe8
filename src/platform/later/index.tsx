import {useEffect, useState, useSyncExternalStore} from 'react'
import type {ComponentType, ReactNode} from 'react'

interface StandIns<Props> {
  /** Keeps the component's place until it has come. */
  loading?: (props: Props) => ReactNode
  /** Without it the failure goes to the nearest error boundary, whose next try loads again. */
  failed?: (props: Props, retry: () => void) => ReactNode
}

export interface Preloading {
  /** Sends for the file before the component is drawn. */
  preload(): Promise<void>
  isLoaded(): boolean
}

/**
 * A component whose file is loaded when it is first drawn; from then on it is there at once. After a failure, the next
 * one that is drawn tries again.
 *
 *     const Player = later(() => import('./player'), {loading: ({poster}) => <Poster source={poster} />})
 *
 * React's own `lazy` remembers a failure for good, and holds what follows a fallback back for 300 ms.
 */
export function later<Props extends object>(
  load: () => Promise<{default: ComponentType<Props>}>,
  {loading, failed}: StandIns<Props> = {},
) {
  let loaded: ComponentType<Props> | undefined
  let attempt: Promise<void> | undefined
  const listeners = new Set<() => void>()

  const getLoaded = () => loaded
  const subscribe = (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
  const loadOnce = () =>
    (attempt ??= load().then(
      (file) => {
        loaded = file.default
        for (const listener of listeners) listener()
      },
      (error: unknown) => {
        attempt = undefined
        throw error
      },
    ))

  function Later(props: Props) {
    const Loaded = useSyncExternalStore(subscribe, getLoaded)
    const [failure, setFailure] = useState<{error: unknown}>()
    useEffect(() => {
      if (!failure) loadOnce().catch((error: unknown) => setFailure({error}))
    }, [failure])

    if (Loaded) return <Loaded {...props} />
    if (!failure) return loading?.(props)
    if (!failed) throw failure.error
    return failed(props, () => setFailure(undefined))
  }
  return Object.assign(Later, {preload: loadOnce, isLoaded: () => !!loaded} satisfies Preloading)
}
