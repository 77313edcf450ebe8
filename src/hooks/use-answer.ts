import {useCallback, useId, useInsertionEffect} from 'react'
import {hashKey, useQuery} from '@tanstack/react-query'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {queryClient} from '@/api/query-client'
import type {Endpoint} from '@/api/types'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShownDeferred} from '@/services/navigation'

const cache = queryClient.getQueryCache()
const names = new WeakMap<object, number>()
let lastName = 0

function nameOf(endpoint: object) {
  const name = names.get(endpoint) ?? ++lastName
  names.set(endpoint, name)
  return name
}

interface Options {
  /** A return to the screen asks only if there is no answer yet. Another payload and `refetch` ask as ever. */
  once?: boolean
  /** The answer for another payload never stands in: it would be about another card, parcel or shop. */
  exact?: boolean
}

type Arguments<Payload> = void extends Payload
  ? [payload?: Payload, options?: Options]
  : [payload: Payload, options?: Options]

/**
 * What an endpoint answers. It is asked when the screen is shown, on each return to it, and when the payload changes.
 * `data` is undefined until an answer has come, and null if that was nothing or a record without fields. The old answer
 * stays while a new one loads.
 *
 * The endpoint must stand outside of the component: a function made while drawing would be asked again and again.
 * With null nothing is asked: `useAnswer(user.id ? getOrders : null)`.
 */
export function useAnswer<Answer, Payload = void>(
  endpoint: Endpoint<Answer, Payload> | null,
  ...[payload, {once = false, exact = false} = {}]: Arguments<Payload>
) {
  // No answer is shared. A request also carries the customer, the merchant and the shopping mode of its moment, so what
  // another page was answered may be about somebody else.
  const owner = useId()
  // Any other effect also ends when its tab is merely hidden. What a phone closes while hidden is left to `gcTime`.
  useInsertionEffect(() => () => queryClient.removeQueries({queryKey: [owner]}), [owner])
  // When the user changes, all answers are dropped without a word to their pages. Who has read the user draws and asks anew.
  void useCommonData().user

  const name = endpoint && nameOf(endpoint)
  const queryKey = [owner, name, payload]
  const query = useQuery<Answer | null>(
    {
      queryKey,
      async queryFn(context) {
        // Reading `signal` says that the answer counts only as long as a shown screen waits for it.
        void context.signal
        const answer = await endpoint?.(payload as Payload)
        return answer === undefined || isEmptyObject(answer) ? null : answer
      },
      enabled: !!endpoint,
      subscribed: useIsScreenShownDeferred(),
      refetchOnMount: once ? false : 'always',
      ...(once && {gcTime: Infinity}), // a form may stand on it, however long its screen is covered
      // The answer for another payload may stand in for the new one, but not another endpoint's or the last user's.
      placeholderData: (old, from) =>
        !exact && from?.queryKey[1] === name && cache.get(from.queryHash) === from ? old : undefined,
    },
    queryClient,
  )

  const hash = hashKey(queryKey)
  const ask = query.refetch
  /** Resolves with what is shown then: the old answer, if the request has failed. */
  const refetch = useCallback(async () => {
    // What is under way may have been answered before the change that this call wants to see.
    void cache.get(hash)?.cancel({silent: true})
    return (await ask()).data
  }, [hash, ask])

  // A component redraws only for what it reads of this.
  return {
    get data() {
      return query.data
    },
    get isError() {
      return query.isError
    },
    /** It was asked, and has neither answered nor failed yet: keep its place free. */
    get isPending() {
      return !!endpoint && query.data === undefined && !query.isError
    },
    get isLoading() {
      return query.isFetching
    },
    /** `data` answers the last payload, and stands in until the new one is answered. */
    get isOutdated() {
      return query.isPlaceholderData
    },
    refetch,
  }
}
