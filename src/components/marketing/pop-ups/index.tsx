import {later} from '@/platform/later'
import {useIsScreenShown} from '@/services/navigation'
import type {PopUpQueue} from './use-pop-ups'

export {usePopUps} from './use-pop-ups'

// If the code of the pop-ups fails to load, nothing is shown.
const MarketingModal = later(() => import('../marketing-modal'), {failed: () => null})

/** Draws the current pop-up of the queue. A page can leave this out while it shows something more important. */
export function PopUps({queue: {activity, close, follow}}: {queue: PopUpQueue}) {
  // The pop-up is unmounted while another page covers this one, because the return counts as another showing.
  const isShown = useIsScreenShown()
  return isShown && activity && <MarketingModal data={activity} onClose={close} onItemClick={follow} />
}
