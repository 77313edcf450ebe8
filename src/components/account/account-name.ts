import type {CurrentUser} from '@/api/user/account'
import {maskMobile} from '@/utils/mask'
import {shortName} from '@/utils/short-name'

/** "小满 199****1234", by which its owner tells an account from others. */
export const accountNameOf = ({nickname, mobile, username}: Partial<CurrentUser>) =>
  [shortName(nickname), maskMobile(mobile)].filter(Boolean).join(' ') || username || ''
