import {updateUserInfo} from '@/api/user/account'
import type {CurrentUser} from '@/api/user/account'
import {defaultAvatarUrl} from '@/constants/pictures'
import type {MessageId} from '@/locales/zh-cn'
import {refresh} from '@/services/common-data'
import {formatBirthday} from '@/utils/birthday'

type Profile = Partial<CurrentUser>

/** Who would rather not tell their gender can have the reward all the same. */
export const isComplete = ({avatar, nickname, userDetail}: Profile) =>
  !!(avatar && nickname && userDetail?.gender && formatBirthday(userDetail.birthday))

/** What the buyer has to fill in before the reward is theirs. */
export function getMissing({nickname, userDetail}: Profile): MessageId | undefined {
  if (!formatBirthday(userDetail?.birthday)) return 'user.userInfo.birthday'
  return nickname ? undefined : 'user.userInfo.nickname'
}

/** Nobody has to choose a picture or a gender. */
export async function fillDefaults({avatar, userDetail}: Profile) {
  const gender = userDetail?.gender
  if (avatar && typeof gender === 'number') return
  await updateUserInfo({
    ...(!avatar && {avatar: defaultAvatarUrl}),
    // Both, as wherever one of them is saved: else the birthday could be lost.
    ...(!gender && {userDetail: {gender: 0, birthday: formatBirthday(userDetail?.birthday)}}),
  })
  await refresh('user')
}
