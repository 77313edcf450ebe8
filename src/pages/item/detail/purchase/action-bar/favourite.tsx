/*
 * Shows whether the item is a favourite and switches that on a press. The steps run in order:
 * login if needed, change, toast, refetch.
 */
import {themes} from '@/constants/themes'
import {useOperation} from '@/hooks/use-operation'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {useItemDetail} from '../../data/context'
import {Entry} from './entry'

export function Favourite() {
  const {staticData, dynamicData} = useItemDetail()
  const {user} = useCommonData()
  const {isOn, change, refetch} = useOperation({
    opType: 'FAVORITES',
    targetType: 'ITEM',
    targetId: staticData.itemInfo.shopItemId,
    itemName: dynamicData.skuName ?? '',
  })
  const [toggle, isBusy] = useSendOnce(async () => {
    // After the login the same press goes on, so a guest needn't press twice. Without a login
    // nothing is sent.
    if (!user.id && !(await loginIntercept())) return
    await change()
    // `isOn` still has its value from before the change, so true means that the item was just
    // removed.
    Toast.info(t(isOn ? 'trade.itemDetail.cancelCollection' : 'trade.itemDetail.cancelSuccess'))
    await refetch()
  })
  return (
    <Entry
      icon={isOn ? 'like-filling' : 'heart'}
      color={isOn ? themes.$primaryFill : undefined}
      text={t('item.actionBar.fav')}
      aria-pressed={isOn}
      aria-busy={isBusy}
      onPress={toggle}
    />
  )
}
