import {get, path, post} from '../endpoint'
import type {RequestOptions} from '../types'

// A computer shows a code, and the phone that scans it signs the computer in. `uid` names the waiting computer.

/** Tells the computer that a phone has read its code. */
export const getApiUserWebQrcodeResolveByUid = ({uid}: {uid: string}, options?: RequestOptions) =>
  get(path`/api/user/web/qrcode/resolve/${uid}`, options)

export const postApiUserWebQrcodeAuthorize = post<void, {uid?: string}>('/api/user/web/qrcode/authorize')
export const postApiUserWebQrcodeCancelAuthorize = post<void, {uid?: string}>('/api/user/web/qrcode/cancel-authorize')
