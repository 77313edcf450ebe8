import {
  getApiItemContentUpListIsOp,
  postApiItemContentUpBatchCancel,
  postApiItemContentUpCreate,
} from '@/api/item/user-operations'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {useItemDetail} from '../../data/context'
import {Entry} from './entry'

const liking = {opType: 'FAVORITES', targetType: 'ITEM'} as const
const options = {refusal: 'trade.order.operationFailed'} as const

export function Favourite() {
  const {staticData, dynamicData} = useItemDetail()
  const {shopItemId} = staticData.itemInfo
  const {user} = useCommonData()
  const done = useAnswer(user.id ? getApiItemContentUpListIsOp : null, {targetId: shopItemId, targetType: 'ITEM'})
  const isOn = !!done.data?.[0]?.operated?.includes('FAVORITES')

  const [toggle, isBusy] = useSendOnce(async () => {
    if (!user.id && !(await loginIntercept())) return
    if (isOn) await postApiItemContentUpBatchCancel({...liking, targetId: [shopItemId]}, options)
    else {
      const itemName = dynamicData.skuName ?? ''
      await postApiItemContentUpCreate({...liking, targetId: shopItemId, itemName}, options)
    }
    Toast.info(t(isOn ? 'trade.itemDetail.cancelCollection' : 'trade.itemDetail.cancelSuccess'))
    await done.refetch()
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
