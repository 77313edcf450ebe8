import type {Data} from './records'
import {LAST_SAMPLE_ID} from './service'
import type {Trouble} from './session'

type Changes<T> = T extends unknown[] ? T : T extends object ? {[Key in keyof T]?: Changes<T[Key]>} : T

export const maintenance = {does: 'fail', code: 'system.upgrading', message: '系统升级中，请稍后再试'} as const
export const frozenAccount = {does: 'fail', code: 'uc.user.locked', message: '用户已锁定'} as const

/** The sandbox refuses whatever changes something without this header, because other sites can't send it. */
export const appHeaders = {'design-site-locale': 'zh-CN'}

/** The part of Playwright's `request` that is needed here. */
interface Sender {
  fetch(
    path: string,
    options: {method: string; headers: Record<string, string>; data?: object; maxRetries: number},
  ): Promise<{ok(): boolean; status(): number; text(): Promise<string>}>
}

export type Sandbox = ReturnType<typeof sandboxOf>

/**
 * Lets journeys and tests of pages control the sandbox, in the session of their page:
 *
 *     const sandbox = sandboxOf(page.request)
 *     await sandbox.signIn()
 *     await sandbox.trouble('/api/trade/*', {does: 'offline', times: 1})
 */
export function sandboxOf(request: Sender) {
  const send = async (method: 'GET' | 'POST' | 'DELETE', path: string, data?: object) => {
    // The server closes a connection that was idle for five seconds, even if a request is just being sent. So it is
    // retried.
    const answer = await request.fetch(`/sandbox/${path}`, {method, headers: appHeaders, data, maxRetries: 2})
    if (!answer.ok()) throw new Error(`/sandbox/${path} answers ${answer.status()}: ${await answer.text()}`)
    return answer.text()
  }
  const getData = async (): Promise<Data> => JSON.parse(await send('GET', 'data'))
  return {
    /** Signs in the shopper, or the given mobile number. An unknown number gets an empty account. */
    signIn: (mobile?: string) => send('POST', 'sign-in', {mobile}),
    /** The app notices this only with its next request. */
    endLogin: () => send('DELETE', 'sign-in'),
    /** Puts the session's clock forward. Whatever falls due in that time has happened by the next request. */
    passTime: (seconds: number) => send('POST', 'clock', {seconds}),
    getData,
    /** Finds the orders that were made since the session began. */
    async getPlaced() {
      const {contracts, orders} = await getData()
      const isNew = ({id}: {id: number}) => id > LAST_SAMPLE_ID
      return {contracts: Object.values(contracts).filter(isNew), orders: Object.values(orders).filter(isNew)}
    },
    /** Merges the changes into the session's data. A list replaces the former list. */
    setData: (changes: Changes<Data>) => send('POST', 'data', changes),
    trouble: (path: string, trouble: Trouble) => send('POST', 'trouble', {path, ...trouble}),
    endTrouble: () => send('DELETE', 'trouble'),
  }
}
