import {useState} from 'react'
import {AppState} from 'react-native'
import {sendWith} from '@/api/request'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {useInterval} from './use-interval'
import {useOnReturn} from './use-on-return'

const ASK_AGAIN_MS = 3000
/** Most results come in the first minute. After it, each pause is longer than the last. */
const IN_FIRST_MINUTE = 20
const GROWTH = 1.2

/**
 * Asks every few seconds for a result that people wait for, such as that of a payment. It stops while they don't see the
 * page, and once `isWaiting` is false. A failure shows no message.
 */
export function useAskAgain({refetch, isLoading}: {refetch: () => unknown; isLoading: boolean}, isWaiting: boolean) {
  const isShown = useIsScreenShownDeferred()
  const [count, setCount] = useState(0)
  // People may come back from paying in another app, or on a web page.
  useOnReturn(() => setCount(0))
  const askAgain = () => {
    if (AppState.currentState === 'background') return
    setCount(count + 1)
    void sendWith({quiet: true}, refetch)
  }
  const pause = ASK_AGAIN_MS * Math.max(1, GROWTH ** (count - IN_FIRST_MINUTE))
  useInterval(askAgain, isShown && isWaiting && !isLoading ? pause : null)
}
