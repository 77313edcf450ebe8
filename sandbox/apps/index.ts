import {Hono} from 'hono'
import {fail, localeOf} from '../service'
import type {Env} from '../session'
import {settle} from '../trade/settle'
import {carrier} from './carrier'
import {mallInWechat} from './mall-in-wechat'
import {miniProgram} from './medical-insurance'
import {share} from './share'
import {social} from './social'
import type {OtherApp} from './types'
import {alipays, wallet} from './wallets'
import {weixin} from './weixin'

/** The keys are the names under which `platform` opens the apps. */
const apps: Record<string, OtherApp | undefined> = {
  alipays,
  carrier,
  mallInWechat,
  miniProgram,
  share,
  social,
  wallet,
  weixin,
}

/**
 * Plays the phone's other apps, which a browser lacks. The shop's app asks twice: first what the person sees there,
 * then what comes of the person's reply.
 */
export const otherApps = new Hono<Env>().post('/', async (c) => {
  const {app: name, payload, reply} = await c.req.json()
  const app = apps[name] ?? fail('sandbox.refused', `No app is called ${name}`, 404)
  const session = c.get('session')
  settle(session.data, session.now)
  const locale = localeOf(c.req.header('design-site-locale'))
  const call = {payload, session, data: session.data, now: session.now, locale}
  return c.json(reply === undefined ? {question: app.question(call)} : app.answer(call, reply))
})
