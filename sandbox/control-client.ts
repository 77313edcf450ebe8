import type {APIRequestContext} from '@playwright/test'
import type {Data} from './sample'
import type {Trouble} from './session'

type Changes<T> = T extends unknown[] ? T : T extends object ? {[Key in keyof T]?: Changes<T[Key]>} : T

export const maintenance = {does: 'fail', code: 'system.upgrading', message: '系统升级中，请稍后再试'} as const
export const frozenAccount = {does: 'fail', code: 'uc.user.locked', message: '用户已锁定'} as const

/**
 * The sandbox as a journey uses it, through the page's own session:
 *
 *     const sandbox = sandboxOf(page.request)
 *     await sandbox.signIn()
 *     await sandbox.trouble('/api/trade/*', {does: 'offline', times: 1})
 */
export function sandboxOf(request: APIRequestContext) {
  const send = async (method: 'POST' | 'DELETE', path: string, data?: object) => {
    // A server ends a connection that has been idle for five seconds, even just as it is used again.
    const answer = await request.fetch(`/sandbox/${path}`, {method, data, maxRetries: 2})
    if (!answer.ok()) throw new Error(`/sandbox/${path} answers ${answer.status()}: ${await answer.text()}`)
  }
  return {
    signIn: () => send('POST', 'sign-in'),
    /** Merged into the session's data; a list replaces the list. */
    setData: (changes: Changes<Data>) => send('POST', 'data', changes),
    trouble: (path: string, trouble: Trouble) => send('POST', 'trouble', {path, ...trouble}),
    endTrouble: () => send('DELETE', 'trouble'),
  }
}
