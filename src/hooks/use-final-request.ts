import {useSafeRetry} from './use-safe-retry'

/**
 * For a request that can't be changed once it has arrived. If the answer to the first try was lost, and somebody has
 * changed the data before the next try, nothing is sent again. The result is the data that the backend has got, so a
 * message can name it:
 *
 *     const changeOnce = useFinalRequest(async (mobile: string) => (await getUser()).mobile === mobile)
 *     const mobile = await changeOnce(() => changeNumber(typed), typed)
 */
export function useFinalRequest<Sent>(hasArrived: (sent: Sent) => Promise<boolean>) {
  const makeOnce = useSafeRetry(async (sent: Sent) => (await hasArrived(sent)) && sent)
  return (send: () => Promise<unknown>, sent: Sent) =>
    makeOnce(async (arrived) => {
      if (!arrived) await send()
      return arrived ?? sent
    }, sent)
}
