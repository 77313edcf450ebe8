import {useSafeRetry} from '@/hooks/use-safe-retry'
import {findOrder, wantedAt} from './find-order'
import type {Place} from './find-order'
import type {DeskRecord} from './search-desk'
import {sendAbout} from './tell-staff'
import type {KnownRecord} from './tell-staff'

/** Resolves to true if the desk no longer offers the operation. */
export async function findDone(operation: string, id: DeskRecord['id'] | undefined, place: Place) {
  const wanted = wantedAt(id, place)
  if (!wanted) return undefined
  const order = await findOrder(wanted)
  return order?.operationList?.includes(operation) ? undefined : true
}

/**
 * Sends one of the desk's operations. If the answer got lost, and the desk no longer offers the operation, this resolves
 * to true. Nobody knows then what has happened: a colleague may have cancelled the order.
 */
export function useOfferedOnce(record: KnownRecord, place: Place) {
  const sendOnce = useSafeRetry((operation: string) => findDone(operation, record?.id, place))
  return <Answer>(operation: string, send: () => Promise<Answer>) => sendOnce(() => sendAbout(record, send), operation)
}
