/*
 * Saves a new gender or birthday. The change is laid over the newest record, sent, and then passed
 * on to the common data, from which the page shows it.
 */
import {forSamePerson} from '@/api/changes'
import {updateUserInfo} from '@/api/user/account'
import type {CurrentUser} from '@/api/user/account'
import {useSendEach} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {countUse} from '@/services/usage-counter'
import {formatBirthday} from '@/utils/birthday'
import {askUser} from './ask-user'

type Detail = NonNullable<CurrentUser['userDetail']>

/** The backend replaces both the gender and the birthday, so the one that hasn't changed is sent too. */
export function useSave() {
  return useSendEach(JSON.stringify, async (change: Pick<Detail, 'gender'> | Pick<Detail, 'birthday'>) => {
    // Not awaited, so that counting doesn't hold up the save.
    void countUse('gender' in change ? 'gender' : 'birthday')
    const user = await askUser()
    if (!user) return
    const {gender, birthday} = user.userDetail ?? {}
    // The change comes last and wins: gender 1 over a record with 2 and 1992-05-20 sends 1 and
    // 1992-05-20.
    const userDetail = {gender, birthday: formatBirthday(birthday), ...change}
    await forSamePerson(updateUserInfo({userDetail}))
    void refresh('user', (now) => ({...now, userDetail}))
    Toast.info(t('user.userInfo.updateCompleted'), 2)
  })
}
