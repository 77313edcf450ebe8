import {useInterval} from '@/hooks/use-interval'
import {useReturnToApp} from '@/hooks/use-return-to-app'
import {useIsScreenShownDeferred} from '@/services/navigation'

const ASK_AGAIN_MS = 3000

/** Asks again every few seconds while there is no answer, and whenever the person is back from another app. */
export function useAskAgain({refetch, isLoading}: {refetch: () => unknown; isLoading: boolean}, isWaiting: boolean) {
  const isShown = useIsScreenShownDeferred()
  useInterval(refetch, isShown && isWaiting && !isLoading ? ASK_AGAIN_MS : null)
  useReturnToApp(refetch)
}
