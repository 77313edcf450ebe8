import {useState} from 'react'
import {AppState} from 'react-native'
import {useInterval} from '@/hooks/use-interval'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useReturnToApp} from '@/hooks/use-return-to-app'
import {useIsScreenShownDeferred} from '@/services/navigation'

const ASK_AGAIN_MS = 3000
/** In the first minute most payments end. After it, each pause is longer than the last. */
const IN_FIRST_MINUTE = 20
const GROWTH = 1.2

/** Asks again every few seconds while there is no answer and the person sees the page. */
export function useAskAgain({refetch, isLoading}: {refetch: () => unknown; isLoading: boolean}, isWaiting: boolean) {
  const isShown = useIsScreenShownDeferred()
  const [count, setCount] = useState(0)
  useReturnToApp(usePersistFn(() => setCount(0))) // People may come back from paying.
  const askAgain = () => {
    if (AppState.currentState === 'background') return
    setCount(count + 1)
    void refetch()
  }
  const pause = ASK_AGAIN_MS * Math.max(1, GROWTH ** (count - IN_FIRST_MINUTE))
  useInterval(askAgain, isShown && isWaiting && !isLoading ? pause : null)
}
