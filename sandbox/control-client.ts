import type {Data} from './records'
import {LAST_SAMPLE_ID} from './service'
import type {Trouble} from './session'

type Changes<T> = T extends unknown[] ? T : T extends object ? {[Key in keyof T]?: Changes<T[Key]>} : T

export const maintenance = {does: 'fail', code: 'system.upgrading', message: '系统升级中，请稍后再试'} as const
export const frozenAccount = {does: 'fail', code: 'uc.user.locked', message: '用户已锁定'} as const

/** As much of Playwright's `request` as is needed here. */
interface Sender {
  fetch(
    path: string,
    options: {method: string; data?: object; maxRetries: number},
  ): Promise<{ok(): boolean; status(): number; text(): Promise<string>}>
}

export type Sandbox = ReturnType<typeof sandboxOf>

/**
 * The sandbox as a journey or a page's test uses it, through the page's own session:
 *
 *     const sandbox = sandboxOf(page.request)
 *     await sandbox.signIn()
 *     await sandbox.trouble('/api/trade/*', {does: 'offline', times: 1})
 */
export function sandboxOf(request: Sender) {
  const send = async (method: 'GET' | 'POST' | 'DELETE', path: string, data?: object) => {
    // A server ends a connection that has been idle for five seconds, even just as it is used again.
    const answer = await request.fetch(`/sandbox/${path}`, {method, data, maxRetries: 2})
    if (!answer.ok()) throw new Error(`/sandbox/${path} answers ${answer.status()}: ${await answer.text()}`)
    return answer.text()
  }
  const getData = async (): Promise<Data> => JSON.parse(await send('GET', 'data'))
  return {
    /** Without a number, as the shopper. A number that the mall doesn't know gets an empty account. */
    signIn: (mobile?: string) => send('POST', 'sign-in', {mobile}),
    /** The app learns of it with its next request. */
    endLogin: () => send('DELETE', 'sign-in'),
    /** Puts the session's clock forward; what falls due meanwhile has happened by the next request. */
    passTime: (seconds: number) => send('POST', 'clock', {seconds}),
    getData,
    /** What was ordered since the session began. The samples' ids are smaller. */
    async getPlaced() {
      const {contracts, orders} = await getData()
      const isNew = ({id}: {id: number}) => id > LAST_SAMPLE_ID
      return {contracts: Object.values(contracts).filter(isNew), orders: Object.values(orders).filter(isNew)}
    },
    /** Merged into the session's data; a list replaces the list. */
    setData: (changes: Changes<Data>) => send('POST', 'data', changes),
    trouble: (path: string, trouble: Trouble) => send('POST', 'trouble', {path, ...trouble}),
    endTrouble: () => send('DELETE', 'trouble'),
  }
}
