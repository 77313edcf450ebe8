import {createStore} from 'zustand/vanilla'
import {mayBeDone} from '@/api/request'
import {postApiUserWebThirdPartAppVemkVorlinLogin as logIn} from '@/api/user/third-party'
import {storage} from '@/platform/storage'
import {getCommonData, refresh, until} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {reasonOf} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {isUserKnown, reloadUser, signOut} from '.'
import {accountNameOf} from './account-name'

/**
 * This key holds the id of the user before a login by a partner's link, or 0. It stays until the person has learned whose
 * account they are in now. If the login's answer was lost, that may be at the next start of the app.
 */
const BEFORE = 'userBeforeLink'

/** Says who is signed in now, or why the person is still signed in. Resolves to false if they want to sign out. */
const tellAccount = (failure = t('user.gateway.done.text')) =>
  new Promise<boolean>((answer) => {
    const stay = () => answer(true)
    showConfirmDialog(t('user.gateway.done.title', {account: accountNameOf(getCommonData().user)}), failure, stay, {
      okText: t('user.gateway.done.yes'),
      cancelText: t('user.userSetting.signOut'),
      onCancel: () => answer(false),
      onClose: stay,
      ofApp: true,
    })
  })

async function ask(failure?: string): Promise<boolean> {
  const before = await storage.get(BEFORE)
  const {id} = getCommonData().user
  if (!before || !id) return false
  const isOther = before !== `${id}`
  const stays = !isOther || (await tellAccount(failure))
  if (getCommonData().user.id !== id) return ask() // The answer was about another account.
  if (!stays) {
    const error = await signOut()
    if (error) return ask(reasonOf(error))
    // Whatever page the person has gone on to may belong to the account that they leave.
    NavigationService.push('Home')
  }
  await storage.remove(BEFORE)
  return isOther
}

const question = createStore<{answer?: Promise<boolean> | undefined}>(() => ({}))

/**
 * Anybody can send a link for an account of their own, and could later read what a person enters there. So whoever a
 * link has signed in is asked whether the account is theirs. Answers whether there was such a question.
 */
export function askWhoseAccount() {
  const answer = question.getState().answer ?? ask().finally(() => question.setState({answer: undefined}))
  question.setState({answer})
  return answer
}

/** Asks as soon as it is known who is signed in. */
export const askOnceKnown = () => until(({user}) => !!user.id).then(askWhoseAccount)

/** Answers whether the person has been signed in. `userId` is the user before, or 0 for a guest. */
export async function logInByLink(token: string | undefined, userId: number) {
  const remember = () => storage.set(BEFORE, `${userId}`)
  await remember()
  let isAccepted = false
  try {
    // With `preventToLogin`, a refused token leads to a message on the link's page. The login page would only lead back
    // there. `remember` runs again, because a person who has signed in to their own account meanwhile was asked about
    // that one.
    await logIn({token, appName: 'uc'}, {preventToLogin: true}).finally(remember)
    isAccepted = true
    await reloadUser()
    await askWhoseAccount()
    return true
  } catch (error) {
    if (!isAccepted && !mayBeDone(error)) {
      await storage.remove(BEFORE)
      return false
    }
    // Until the backend says who is signed in, no user is shown, because what they enter might be stored in another
    // account.
    await refresh('user', slots.user.initialData)
    void askOnceKnown()
    return (await isUserKnown()) && askWhoseAccount()
  }
}
