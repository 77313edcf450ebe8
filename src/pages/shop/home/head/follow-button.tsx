import {
  getApiItemContentUpListIsOp,
  postApiItemContentUpBatchCancel,
  postApiItemContentUpCreate,
} from '@/api/item/user-operations'
import type {ShopDetail} from '@/api/item/shop'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {styles} from './style'

const following = {opType: 'CONCERN', targetType: 'SHOP'} as const

export function FollowButton({id, name, isFollowed}: Pick<ShopDetail, 'id' | 'name' | 'isFollowed'>) {
  const {user} = useCommonData()
  const done = useAnswer(user.id ? getApiItemContentUpListIsOp : null, {targetId: id, targetType: 'SHOP'})
  const operated = done.data?.[0]?.operated
  const isOn = done.data === undefined ? !!isFollowed : !!operated?.includes('CONCERN')

  const [toggle, isBusy] = useSendOnce(async () => {
    if (!user.id) return loginIntercept()
    if (isOn) await postApiItemContentUpBatchCancel({...following, targetId: [id]})
    else await postApiItemContentUpCreate({...following, targetId: id, shopName: name})
    Toast.info(t(isOn ? 'shop.head.hasUnfollowed' : 'shop.head.hasFollowed'))
    await done.refetch()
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
