import {randomUUID} from 'node:crypto'
import type {HttpBindings} from '@hono/node-server'
import {getCookie, setCookie} from 'hono/cookie'
import {createMiddleware} from 'hono/factory'
import type {SocialAccount} from '@/api/user/third-party'
import type {Data} from './records'

/** What one browser or phone sees of the backend. Nobody else sees its changes. */
export interface Session {
  /** Who is signed in. */
  userId?: number
  /** By how many milliseconds the session's clock is ahead of the real one. */
  clockOffset: number
  readonly now: number
  readonly data: Data
  /** When a text message with a code was sent, by number. */
  sentCodes: Record<string, number | undefined>
  /** With which somebody has tried to sign in, but no account knows it: it waits for a mobile number. */
  unboundAccount?: SocialAccount
  /** With the paths that they befall; `*` stands for anything. */
  troubles: (Trouble & {path: string})[]
}

/** How answers go wrong, `times` times or until the troubles are ended. */
export type Trouble = {times?: number} & (
  | {does: 'fail'; status?: number; code?: string; message?: string}
  | {does: 'slow'; ms: number}
  /** A gateway's error page. */
  | {does: 'no-json'}
  /** An answer never comes. */
  | {does: 'hang'}
  /** The connection is cut. */
  | {does: 'offline'}
  /** So it is, but only after the backend has done what was asked. */
  | {does: 'lose-answer'}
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
    // An id from before a restart is kept, so that requests sent together meet in one session again.
    const id = getCookie(c, COOKIE) ?? randomUUID()
    let session = known.get(id)?.session
    if (!session) {
      for (const [old, {usedAt}] of known) if (now - usedAt > WEEK) known.delete(old)
      session = begin(freshData)
      setCookie(c, COOKIE, id, {httpOnly: true, sameSite: 'Lax', maxAge: WEEK})
    }
    known.set(id, {session, usedAt: now})
    c.set('session', session)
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
    get data() {
      return (data ??= freshData(begunAt))
    },
  }
}
