import {get, path, post} from '@/api/endpoint'

interface WebLogin {
  /** Names the computer that waits for an answer. */
  uid?: string | undefined
}

/** Tells the computer that its code was read. */
export const resolveCode = (uid: string) => get(path`/api/user/web/qrcode/resolve/${uid}`, {quiet: true})
export const login = post<void, WebLogin>('/api/user/web/qrcode/authorize')
export const cancelLogin = post<void, WebLogin>('/api/user/web/qrcode/cancel-authorize')
