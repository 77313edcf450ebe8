/*
 * Draws one header button, chosen by `isDistribution`. The column count belongs to the caller: the
 * icon and label show the layout that a press leads to, and the press hands over an updater. The
 * shop's details are asked for in a component of their own, so the other branch never requests
 * them.
 */
import {getApiDistributeShopDetailById} from '@/api/distribute/shop'
import {HeaderButton} from '@/components/common/header/header-button'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

export interface Columns {
  itemCols: 1 | 2
  setItemCols: (change: (now: 1 | 2) => 1 | 2) => void
}

const other = (columns: 1 | 2) => (columns === 2 ? 1 : 2)

/** Switches between one column and two. Users who sell for a commission get a link to their own shop instead. */
export const ColumnsButton = ({isDistribution, itemCols, setItemCols}: Columns & {isDistribution: boolean}) =>
  isDistribution ? (
    <OwnShopButton />
  ) : (
    <HeaderButton
      icon={itemCols === 2 ? 'list-row' : 'list-card'}
      label={t(itemCols === 2 ? 'live.list.oneColumn' : 'live.list.twoColumns')}
      onPress={() => setItemCols(other)}
    />
  )

function OwnShopButton() {
  const {id} = useCommonData().distributorInfo
  // Without a distributor id there is no endpoint to call, so the 0 goes nowhere.
  const {data: shop} = useAnswer(id ? getApiDistributeShopDetailById : null, {id: id ?? 0}, {once: true})
  return (
    <HeaderButton
      icon="store"
      label={t('distribution.shop.myShop')}
      onPress={() => NavigationService.navigate('DistributionShop', {shopId: shop?.id})}
    />
  )
}
