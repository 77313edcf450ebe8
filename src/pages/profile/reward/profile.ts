import {updateUserInfo} from '@/api/user/account'
import type {CurrentUser} from '@/api/user/account'
import {defaultAvatarUrl} from '@/constants/pictures'
import type {MessageId} from '@/locales/zh-cn'
import {refresh} from '@/services/common-data'
import {formatBirthday} from '@/utils/birthday'

type Profile = Partial<CurrentUser>

/** Buyers who prefer not to tell their gender get the reward too. */
export const isComplete = ({avatar, nickname, userDetail}: Profile) =>
  !!(avatar && nickname && userDetail?.gender && formatBirthday(userDetail.birthday))

/** The first field that the buyer must fill in to get the reward. */
export function getMissing({nickname, userDetail}: Profile): MessageId | undefined {
  if (!formatBirthday(userDetail?.birthday)) return 'user.userInfo.birthday'
  return nickname ? undefined : 'user.userInfo.nickname'
}

/** The picture and the gender are optional. A buyer who leaves them out gets the default ones. */
export async function fillDefaults({avatar, userDetail}: Profile) {
  const gender = userDetail?.gender
  if (avatar && typeof gender === 'number') return
  await updateUserInfo({
    ...(!avatar && {avatar: defaultAvatarUrl}),
    // The backend replaces the whole `userDetail`, so the birthday would be lost without being sent too.
    ...(!gender && {userDetail: {gender: 0, birthday: formatBirthday(userDetail?.birthday)}}),
  })
  await refresh('user')
}
