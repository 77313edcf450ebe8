import {randomUUID} from 'node:crypto'
import type {HttpBindings} from '@hono/node-server'
import {getCookie, setCookie} from 'hono/cookie'
import {createMiddleware} from 'hono/factory'
import type {SocialAccount} from '@/api/user/third-party'
import type {Data} from './records'

/** The backend as one browser or phone sees it. Changes in one session don't show in another. */
export interface Session {
  userId?: number
  /** How many milliseconds the session's clock is ahead of the real one. */
  clockOffset: number
  readonly now: number
  readonly data: Data
  /** The times at which codes were sent, by mobile number. */
  sentCodes: Record<string, number | undefined>
  /**
   * Somebody has signed in with an account of another app that belongs to no user yet. They still have to name a mobile
   * number.
   */
  unboundAccount?: SocialAccount
  /** The troubles, and the paths that they affect. A `*` in a path stands for any text. */
  troubles: (Trouble & {path: string})[]
  /** How often each path was asked for. Only counted on a slow network. */
  asked: Record<string, number | undefined>
}

/** A way in which answers go wrong. It lasts for `times` requests, or until the troubles are ended. */
export type Trouble = {times?: number} & (
  | {does: 'fail'; status?: number; code?: string; message?: string}
  | {does: 'slow'; ms: number}
  /** The backend does nothing and answers this, because it reports some refusals as a success. */
  | {does: 'answer'; data: unknown}
  /** The answer is a gateway's error page. */
  | {does: 'no-json'}
  | {does: 'hang'}
  | {does: 'offline'}
  /** The connection is cut after the backend has done what was asked. */
  | {does: 'lose-answer'}
  /** The backend does what was asked, and answers with the status 500. */
  | {does: 'do-and-fail'}
  /** A gateway gives up with the status 504, and the backend does what was asked only after this time. */
  | {does: 'do-late'; ms: number}
)

export interface Env {
  Bindings: HttpBindings
  Variables: {session: Session}
}

const COOKIE = 'sandbox'
const WEEK = 7 * 24 * 60 * 60

/** Finds the caller's session by its cookie. The first contact begins one: signed out, with fresh data. */
export function sessions(freshData: (now: number) => Data) {
  const known = new Map<string, {session: Session; usedAt: number}>()

  return createMiddleware<Env>((c, next) => {
    const now = Date.now() / 1000
    // An id from before a restart is kept, so that requests which were sent together share one session again.
    const id = getCookie(c, COOKIE) ?? randomUUID()
    let session = known.get(id)?.session
    if (!session) {
      for (const [old, {usedAt}] of known) if (now - usedAt > WEEK) known.delete(old)
      session = begin(freshData)
      setCookie(c, COOKIE, id, {httpOnly: true, sameSite: 'Lax', maxAge: WEEK})
    }
    known.set(id, {session, usedAt: now})
    c.set('session', session)
    c.header('Date', new Date(session.now).toUTCString())
    return next()
  })
}

function begin(freshData: (now: number) => Data): Session {
  const begunAt = Date.now()
  let data: Data | undefined
  return {
    clockOffset: 0,
    get now() {
      return Date.now() + this.clockOffset
    },
    sentCodes: {},
    troubles: [],
    asked: {},
    get data() {
      return (data ??= freshData(begunAt))
    },
  }
}
