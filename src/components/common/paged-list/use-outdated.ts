import {createContext, use, useState} from 'react'
import {usePersistFn} from '@/hooks/use-persist-fn'

/** Whether a row stands in a list that will load it again. After a failure, the list won't. */
export const RenewalContext = createContext(false)

/**
 * After an operation, a row of a `PagedList` shows its old state and buttons until the list has loaded again. Meanwhile
 * its buttons take no press. If the list fails to load, they work again: the backend refuses an operation that is
 * already done.
 *
 *     const [isOutdated, markOutdated] = useOutdated(order)
 */
export function useOutdated<Row>(row: Row) {
  const isRenewed = use(RenewalContext)
  const [outdated, setOutdated] = useState<Row>()
  // The list may have loaded again while a question was open. So this marks the newest row, and not the pressed one.
  const markOutdated = usePersistFn(() => setOutdated(row))
  return [isRenewed && outdated === row, markOutdated] as const
}
