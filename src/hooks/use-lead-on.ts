import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShown} from '@/services/navigation'

/**
 * For a page that has nothing to show, such as one whose record stood in no address, after a reload in the browser: `leadOn`
 * replaces it with another. It waits while a login page lies above, which would be replaced too.
 */
export function useLeadOn(isEmpty: boolean, leadOn: () => void) {
  const mustLeave = useIsScreenShown() && isEmpty
  const onLeave = useEffectEvent(leadOn)
  useEffect(() => {
    if (mustLeave) onLeave()
  }, [mustLeave])
}
