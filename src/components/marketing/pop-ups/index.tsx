import {later} from '@/platform/later'
import {useIsScreenShown} from '@/services/navigation'
import type {PopUpQueue} from './use-pop-ups'

export {usePopUps} from './use-pop-ups'

// An advertisement that doesn't load is missed by nobody.
const MarketingModal = later(() => import('../marketing-modal'), {failed: () => null})

/** The pop-up whose turn it is. A page that has something more urgent on the screen leaves this out meanwhile. */
export function PopUps({queue: {activity, close, follow}}: {queue: PopUpQueue}) {
  // Taken away rather than hidden while the page is covered: the return counts as another showing.
  const isShown = useIsScreenShown()
  return isShown && activity && <MarketingModal data={activity} onClose={close} onItemClick={follow} />
}
