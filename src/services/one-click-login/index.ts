import {oneClickLogin} from '@/platform/one-click-login'
import {GOT_TOKEN, NO_TOKEN, PAGE_CLOSED, READY} from '@/platform/one-click-login/types'
import type {LoginEvent} from '@/platform/one-click-login/types'
import {customViews, getLayout} from './layout'

export const PHONE_TOKEN_SUCCESS = 1
export const PHONE_TOKEN_FAIL = 2
export const PHONE_LOGIN_UNSUPPORTED = -1

/** `content` is the token that proves the phone's number, or the reason why there is none. */
type PhoneLoginResult = Omit<LoginEvent, 'code'> & {
  code: typeof PHONE_TOKEN_SUCCESS | typeof PHONE_TOKEN_FAIL | typeof PHONE_LOGIN_UNSUPPORTED
}

/** The shop's key at the carriers' service. It is a setting of the build. */
const appKey = process.env.EXPO_PUBLIC_ONE_CLICK_LOGIN_KEY ?? ''

async function prepare() {
  const {code} = await oneClickLogin.init({time: 15_000, appKey, isProduction: false})
  if (code === READY) await oneClickLogin.preLogin(5000)
}

/** Call this only after the person's consent. Whether it has worked shows when somebody wants to log in. */
export const prepareOneClickLogin = () => void prepare().catch(console.error)

let stopListening = () => {}

/** Opens the carrier's login page. `onResult` isn't called if the person closes the page without a login. */
export async function openOneClickLogin(
  privacyUrl: string | undefined,
  agreementUrl: string | undefined,
  onResult: (result: PhoneLoginResult) => void,
) {
  if (!(await oneClickLogin.isAvailable())) return onResult({code: PHONE_LOGIN_UNSUPPORTED})

  stopListening()
  stopListening = oneClickLogin.listen(({code, content, operator}) => {
    if (code === PAGE_CLOSED) stopListening()
    if (code !== GOT_TOKEN && code !== NO_TOKEN) return
    onResult({code: code === GOT_TOKEN ? PHONE_TOKEN_SUCCESS : PHONE_TOKEN_FAIL, content, operator})
    oneClickLogin.closePage()
  })
  oneClickLogin.setPage(getLayout(privacyUrl, agreementUrl), customViews)
  oneClickLogin.openPage(false)
}
