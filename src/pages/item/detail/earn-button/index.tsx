/*
 * Decides whether the viewer may earn by this item, and shows the amount on a pill. `EarnButton`
 * checks the item and the shopping mode, and only then mounts `Offer`, so other viewers cause none
 * of its requests. `Offer` waits for its answers, and a press hands the current offer to the share
 * page.
 */
import {useState} from 'react'
import {getCurrentInternal} from '@/api/employee'
import {getIosSwitches} from '@/api/ios-switches'
import {EarnPill} from '@/components/share/earn-pill'
import {shareItem} from '@/components/share/share-item'
import {useAnswer} from '@/hooks/use-answer'
import {system} from '@/platform/system'
import {useCommonData} from '@/services/common-data'
import {useSellerId} from '@/services/distribution'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {useItemDetail} from '../data/context'
import {offerOf} from '../header/offer'
import {rewardOf} from './reward'
import {styles} from './style'

/** Shows a distributor what they earn by the item. A press opens the item's poster. */
export function EarnButton() {
  const {staticData, isInternal, isPointsMall} = useItemDetail()
  const {user} = useCommonData()
  const sellerId = useSellerId()
  const {customerId} = useShoppingMode()
  const isOffered = staticData.isDistributionItem && !isInternal && !isPointsMall && !customerId
  return isOffered && user.id && sellerId ? <Offer distributorId={sellerId} /> : null
}

function Offer({distributorId}: {distributorId: number}) {
  const {staticData, dynamicData} = useItemDetail()
  const {shopId, shopItemId, itemName} = staticData.itemInfo
  const {url: site} = useEnv()
  const {merchantId} = useCommonData().merchantInfo
  const staff = useAnswer(getCurrentInternal, {merchantId: String(merchantId ?? '')}, {once: true})
  // The time is fixed at mounting. Read on every draw, it would change the request's parameters
  // each time.
  const [opened] = useState(Date.now)
  const switches = useAnswer(system.isIOS ? getIosSwitches : null, {t: opened}, {once: true})
  // Nothing is drawn until it is known whose reward applies. An answer of `null` passes and counts
  // as not staff. On iOS the switch must also be on.
  if (staff.data === undefined || (system.isIOS && !switches.data?.canShow)) return null

  const reward = rewardOf(staticData, staff.data?.employeeInternal === 'ENABLED')
  return (
    <EarnPill
      text={t('itemDetail.distribution.earn') + reward}
      style={styles.place}
      onPress={() => {
        // The deposit moves into the title, and the rest of the offer is passed on as it is.
        const {deposit, ...offer} = offerOf(dynamicData, staticData.itemInfo.medicineType)
        const title = [itemName, deposit].filter(Boolean).join(' ')
        shareItem({site, distributorId, shopItemId, shopId, title, ...offer})
      }}
    />
  )
}
