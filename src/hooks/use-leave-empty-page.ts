import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShown} from '@/services/navigation'

/**
 * For a page that can find itself without its record, such as after a reload in the browser. `leadOn` replaces the page
 * with another one. It waits while a login page lies above, because it would replace that one.
 */
export function useLeaveEmptyPage(isEmpty: boolean, leadOn: () => void) {
  const mustLeave = useIsScreenShown() && isEmpty
  const onLeave = useEffectEvent(leadOn)
  useEffect(() => {
    if (mustLeave) onLeave()
  }, [mustLeave])
}
