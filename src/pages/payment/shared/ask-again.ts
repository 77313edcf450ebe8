import {useInterval} from '@/hooks/use-interval'
import {useIsScreenShownDeferred} from '@/services/navigation'

const ASK_AGAIN_MS = 3000

/** Asks again every few seconds while there is no answer. */
export function useAskAgain({refetch, isLoading}: {refetch: () => unknown; isLoading: boolean}, isWaiting: boolean) {
  const isShown = useIsScreenShownDeferred()
  useInterval(refetch, isShown && isWaiting && !isLoading ? ASK_AGAIN_MS : null)
}
