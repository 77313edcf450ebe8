import type {CurrentUser} from '@/api/user/account'
import {maskMobile} from '@/utils/mask'
import {shortName} from '@/utils/short-name'

/** The owner's nickname with the masked number, such as "小满 199****1234". */
export const accountNameOf = ({nickname, mobile, username}: Partial<CurrentUser>) =>
  [shortName(nickname), maskMobile(mobile)].filter(Boolean).join(' ') || username || ''
