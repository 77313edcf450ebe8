/*
 * Finds or makes the accounts of a session and decides for whom, and in which mall, a request
 * acts. The login is nothing but `userId` in the session: `signIn` sets it, and `accountOf` turns
 * it into an account or fails with 401. The other checks build on `accountOf`, so a guest can't
 * pass as staff. The request's headers then choose between the person's own account and a
 * customer's, and between the malls.
 */
import type {Data} from './records'
import {newUser} from './sample/users'
import {fail, newId, type Call, type Mall} from './service'
import type {Session} from './session'

type Headers = Call<unknown>['headers']

export const isMobile = (text: unknown): text is string => typeof text === 'string' && /^1\d{10}$/.test(text)

export const findByMobile = ({users}: Data, mobile?: string) =>
  Object.values(users).find(({profile}) => profile.mobile === mobile)

/**
 * A known number keeps its account, so a second login makes no duplicate.
 */
export function findOrMakeUser({data, now}: Session, mobile: string) {
  const known = findByMobile(data, mobile)
  if (known) return known
  const id = newId()
  return (data.users[id] = newUser(id, mobile, now))
}

/** The caller must have checked that the number belongs to this person. */
export function signIn(session: Session, mobile: string) {
  session.userId = findOrMakeUser(session, mobile).profile.id
}

export function accountOf({userId, data}: Session) {
  return userId ? data.users[userId] : fail('request.unauthorized', '请先登录', 401)
}

export const isStaff = (session: Session) => accountOf(session).employee.employeeInternal === 'ENABLED'

export function userOf(session: Session, headers: Headers) {
  const account = accountOf(session)
  if (headers['sale-channel'] !== 'REPLACE') return account
  if (!isStaff(session)) fail('employee.required', '仅限在职员工代客下单')
  const customerId = Number(headers['user-id-replace'])
  // Being staff isn't enough: the customer's id must already be in this employee's `customerIds`.
  if (!account.customerIds.includes(customerId)) fail('employee.customer.unverified', '请先验证顾客的手机号')
  return session.data.users[customerId]
}

export function mallOf(session: Session, headers: Headers): Mall {
  if (headers['sale-channel'] !== 'INTERNAL') return headers['touch-point'] === 'POINT' ? 'points' : 'public'
  return isStaff(session) ? 'in-house' : fail('employee.required', '内购商城仅对在职员工开放')
}
