import {useCallback, useId, useInsertionEffect, useRef} from 'react'
import {hashKey, useQuery} from '@tanstack/react-query'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {queryClient} from '@/api/query-client'
import {askAgainIfLost, isAskingQuietly, withOptionsOfNow} from '@/api/request'
import type {Endpoint} from '@/api/types'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {isOld} from '@/utils/is-old'
import {useReadAgain} from './use-read-again'
import {useTellFailure} from './use-tell-failure'

const cache = queryClient.getQueryCache()
const names = new WeakMap<object, number>()
let lastName = 0

function nameOf(endpoint: object) {
  const name = names.get(endpoint) ?? ++lastName
  names.set(endpoint, name)
  return name
}

const forget = (owner: string) => queryClient.removeQueries({queryKey: [owner]})

interface Options {
  /**
   * A return to the screen only asks if there is no answer yet. Another payload and `refetch` always ask. With
   * "half-hourly", as for prices, an answer that is older than half an hour is renewed on a return to the screen or to
   * the app.
   */
  once?: boolean | 'half-hourly'
  /** Asks on every return to the app, and not only after a long time. */
  isLive?: boolean
  /** The old answer goes as soon as the payload changes, because it is about another card, parcel or shop. */
  exact?: boolean
}

type Arguments<Payload> = void extends Payload
  ? [payload?: Payload, options?: Options]
  : [payload: Payload, options?: Options]

/**
 * Asks an endpoint when the screen is shown, on each return to it, when the payload changes, and when the person comes
 * back to the app after a long time. `data` is undefined until an answer has come, and null if the answer is nothing or
 * a record without fields. The old answer stays while a new one loads.
 *
 * The endpoint must stand outside of the component: a function made while drawing would be asked again and again. With
 * null nothing is asked: `useAnswer(user.id ? getOrders : null)`.
 */
export function useAnswer<Answer, Payload = void>(
  endpoint: Endpoint<Answer, Payload> | null,
  ...[payload, {once = false, isLive = false, exact = false} = {}]: Arguments<Payload>
) {
  // Components don't share answers. A request also carries the customer, the merchant and the shopping mode of its
  // moment, so another component's answer may be about something else.
  const owner = useId()
  const isOpen = useRef(false)
  // Any other kind of effect would also end when its tab is merely hidden.
  useInsertionEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
      forget(owner)
    }
  }, [owner])
  // When the user changes, all answers are dropped without telling the pages. Reading `user` makes the component draw
  // again, and so ask again.
  void useCommonData().user

  const name = endpoint && nameOf(endpoint)
  const queryKey = [owner, name, payload]
  const isHalfHourly = once === 'half-hourly'
  const mayRenew = () => (isHalfHourly ? isOld(queryClient.getQueryState(queryKey)?.dataUpdatedAt) : !once)
  const query = useQuery<Answer | null>(
    {
      queryKey,
      async queryFn({signal}) {
        const old = queryClient.getQueryData(queryKey)
        const isQuiet = isAskingQuietly()
        // A screen that is left gives up its requests. A few swallowed ones would hold up all others of the app.
        const ask = withOptionsOfNow(async () => endpoint?.(payload as Payload), {failsOnPage: true, signal})
        try {
          const answer = await askAgainIfLost(ask, () => old !== undefined && !signal.aborted)
          return answer === undefined || isEmptyObject(answer) ? null : answer
        } catch (error) {
          // If a quiet request fails, the page stays as it is: `cancelQueries` puts back its old answer, or its last
          // failure.
          const mustRevert = isQuiet && old !== undefined && !signal.aborted
          if (mustRevert) void queryClient.cancelQueries({queryKey, exact: true})
          throw error
        }
      },
      enabled: !!endpoint,
      subscribed: useIsScreenShownDeferred(),
      refetchOnMount: () => mayRenew() && 'always',
      // The answer to the last payload may stay until the new one comes. An answer of another endpoint or of the last
      // user may not.
      placeholderData: (old, from) =>
        !exact && from?.queryKey[1] === name && cache.get(from.queryHash) === from ? old : undefined,
    },
    queryClient,
  )

  const {error} = query
  useTellFailure(error)

  const hash = hashKey(queryKey)
  const ask = query.refetch
  /** Resolves with the data that shows afterwards. If the request has failed, that is the old answer. */
  const refetch = useCallback(async () => {
    // A request that is under way may have been answered before the change that the caller wants to see.
    void cache.get(hash)?.cancel({silent: true})
    const {data} = await ask()
    if (!isOpen.current) forget(owner) // If the page has closed meanwhile, nothing else would delete this answer.
    return data
  }, [hash, ask, owner])
  useReadAgain(() => endpoint && mayRenew() && refetch(), isLive || isHalfHourly)

  // With getters a component redraws only for the fields that it reads.
  return {
    get data() {
      return query.data
    },
    get isError() {
      return query.isError
    },
    /** For `LoadFailed`, which gives the reason. */
    error,
    /** The first answer is still to come, and the request hasn't failed. Pages keep the answer's place free. */
    get isPending() {
      return !!endpoint && query.data === undefined && !query.isError
    },
    get isLoading() {
      return query.isFetching
    },
    /** `data` answers the last payload, and stays until the new one is answered. */
    get isOutdated() {
      return query.isPlaceholderData
    },
    refetch,
  }
}
