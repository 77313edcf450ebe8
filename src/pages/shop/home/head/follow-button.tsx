/*
 * Lets a shopper follow a store or stop following it, and asks guests to log in instead. The state
 * shown comes from useOperation, which starts with what the store's details say, and useSendOnce
 * supplies the busy state of the button.
 */
import type {ShopDetail} from '@/api/item/shop'
import {useOperation} from '@/hooks/use-operation'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {styles} from './style'

export function FollowButton({id, name, isFollowed}: Pick<ShopDetail, 'id' | 'name' | 'isFollowed'>) {
  const {user} = useCommonData()
  const operation = {opType: 'CONCERN', targetType: 'SHOP', targetId: id, shopName: name} as const
  const {isOn, change, refetch} = useOperation(operation, !!isFollowed)
  const [toggle, isBusy] = useSendOnce(async () => {
    // Guests must leave here, before anything is changed.
    if (!user.id) return loginIntercept()
    await change()
    // This isOn is still the value from before the change, so true means that the shopper has just
    // stopped following. If the change throws, neither the message nor the refetch happens.
    Toast.info(t(isOn ? 'shop.head.hasUnfollowed' : 'shop.head.hasFollowed'))
    await refetch()
  })

  return (
    <Button
      type={isOn ? 'secondary' : 'primary'}
      size="small"
      capsule
      loading={isBusy}
      style={[styles.follow, isOn && styles.followed]}
      textStyle={isOn && styles.followedText}
      onPress={toggle}
    >
      {t(isOn ? 'shop.head.followed' : 'shop.head.follow')}
    </Button>
  )
}
