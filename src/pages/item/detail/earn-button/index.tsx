import {useState} from 'react'
import {getCurrentInternal} from '@/api/employee'
import {getIosSwitches} from '@/api/ios-switches'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {DISTRIBUTE_TYPE} from '@/components/share'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {system} from '@/platform/system'
import {useCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {useItemDetail} from '../data/context'
import {offerOf} from '../header/offer'
import {rewardOf} from './reward'
import {styles} from './style'

/** Leads a distributor to the item's poster, and tells what its buyers will earn them. */
export function EarnButton() {
  const {staticData, isInternal, isIntegralMall} = useItemDetail()
  const {user, distributorInfo} = useCommonData()
  const {customerId} = useShoppingMode()
  const isOffered = staticData.isDistributionItem && !isInternal && !isIntegralMall && !customerId
  return isOffered && user.id && distributorInfo.id ? <Offer dId={distributorInfo.id} duid={user.id} /> : null
}

function Offer({dId, duid}: {dId: number; duid: number}) {
  const {staticData, dynamicData} = useItemDetail()
  const {shopId, shopItemId, itemName} = staticData.itemInfo
  const {url} = useEnv()
  const {merchantId} = useCommonData().merchantInfo
  const staff = useAnswer(getCurrentInternal, {merchantId: String(merchantId ?? '')}, {once: true})
  const [opened] = useState(Date.now)
  const switches = useAnswer(system.isIOS ? getIosSwitches : null, {t: opened}, {once: true})
  if (staff.data === undefined || (system.isIOS && !switches.data?.canShow)) return null

  const open = () =>
    NavigationService.navigate('DistributionShare', {
      shopItemId,
      shopId,
      type: DISTRIBUTE_TYPE.ITEM,
      title: itemName,
      ...offerOf(dynamicData),
      qrUrl: `${url}/items/${shopId}/${shopItemId}?dId=${dId}&duid=${duid}`,
    })
  return (
    <Touchable style={styles.reach} onPress={open}>
      <GradientWrapper start="#FEAB00" end="#FF9330" style={styles.pill}>
        <Icon type="money" size={16} color="#fff" />
        <Text style={styles.text}>
          {t('itemDetail.distribution.earn')}
          {rewardOf(staticData, staff.data?.employeeInternal === 'ENABLED')}
        </Text>
      </GradientWrapper>
    </Touchable>
  )
}
