import {useEffect} from 'react'
import {afterMessages, tellFailure} from '@/services/failures'
import {useStillShown} from './use-still-shown'

/**
 * Shows the reason of a failure as a toast once the page is drawn, unless the page gives the reason itself. If people have
 * just pressed something, they first read what has become of that.
 */
export function useTellFailure(error: unknown) {
  const isStillShown = useStillShown()
  useEffect(() => {
    const tell = async () => (await isStillShown()) && tellFailure(error)
    return error ? afterMessages(tell) : undefined
  }, [error, isStillShown])
}
