import {useEffect, useState, useSyncExternalStore} from 'react'
import type {ComponentType, ReactNode} from 'react'
import {release} from '../release'

interface StandIns<Props> {
  loading?: (props: Props) => ReactNode
  /** Without this, the error goes to the nearest error boundary, and a retry there loads again. */
  failed?: (props: Props, retry: () => void) => ReactNode
}

export interface Preloading {
  preload(): Promise<void>
  isLoaded(): boolean
}

/**
 * A component whose file loads when it is first drawn. From then on it shows at once. After a failure, the next one
 * that is drawn tries again.
 *
 *     const Player = later(() => import('./player'), {loading: ({poster}) => <Poster source={poster} />})
 *
 * React's own `lazy` never tries again after a failure, and delays the content by 300 ms once a fallback has shown.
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
      async (error: unknown) => {
        await release.check()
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
    return failed(props, () => release.update() || setFailure(undefined))
  }
  return Object.assign(Later, {preload: loadOnce, isLoaded: () => !!loaded} satisfies Preloading)
}
