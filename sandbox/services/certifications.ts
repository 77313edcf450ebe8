/*
 * Keeps the people whose names and ID numbers a user has registered, as a list on the user's
 * record. Adding and updating run `check` first, which stops the request on bad input, and then
 * `keep`, which replaces the list instead of changing its entries. Both `keep` and the deletion
 * see to it that the mark of the default isn't lost.
 */
import {omitBy, pick, without} from 'es-toolkit'
import type {
  NewCertification,
  postApiBasicUserCertificationSave,
  postApiBasicUserCertificationUpdate,
} from '@/api/basic/certification'
import {ID_CARD_REG, REAL_USER_NAME_REG} from '@/constants/patterns'
import type {User} from '../records/users'
import {byId, fail, newId} from '../service'
import type {CallOf, Service} from '../service'
import {isRefused} from '../trade/review'

type Person = User['certifiedPeople'][0]

function check(others: Person[], {name = '', certificateNumber = ''}: Partial<NewCertification>) {
  if (!REAL_USER_NAME_REG.test(name)) fail('certification.name.wrong', '请输入正确的真实姓名')
  if (!ID_CARD_REG.test(certificateNumber)) fail('certification.number.wrong', '请输入正确的身份证号')
  const known = others.find((one) => one.certificateNumber === certificateNumber)
  // A known number under another name is reported as a mismatch, so this comes before the test for
  // duplicates.
  if (isRefused(name) || (known && known.name !== name)) {
    fail('certification.refused', '姓名与身份证号不一致，请核对后重试')
  }
  if (known) fail('certification.known', '该身份证号已经添加过了')
}

function keep(user: User, old: Person | undefined, given: Partial<Person>) {
  const {name, certificateNumber, mobile, isDefault: isChosen} = given
  const gender = given.gender ? Number(given.gender) : undefined
  // Fields that weren't sent are dropped, since spreading an undefined over `old` would erase the
  // stored value.
  const changes = omitBy({name, certificateNumber, mobile, gender}, (value) => value === undefined)
  const realVerified = name ? '1' : old?.realVerified
  const saved: Person = {...old, ...changes, id: old?.id ?? newId(), realVerified}
  const all = user.certifiedPeople
  const next = old ? all.map((one) => (one === old ? saved : one)) : [...all, saved]
  // The chosen person wins, then whoever has the mark already, then the first in the list, so the
  // first person ever saved becomes the default. The comparison below is by object, so `usual`
  // must be one out of `next`.
  const usual = isChosen ? saved : (next.find(({isDefault}) => isDefault) ?? next[0])
  user.certifiedPeople = next.map((one) => ({...one, isDefault: one === usual}))
  return true
}

/** People whose legal names the user has had checked. */
export const certifications: Service = {
  'GET /api/basic/user/certification/list': ({user, query}) =>
    user.certifiedPeople.filter(({id}) => !query.id || id === Number(query.id)),
  'GET /api/basic/user/certification/default': ({user}) => user.certifiedPeople.find(({isDefault}) => isDefault),
  'GET /api/basic/user/certification/query/:number': ({user, params}) => {
    const found = user.certifiedPeople.find(({certificateNumber}) => certificateNumber === params.number)
    return found && pick(found, ['id', 'name', 'certificateNumber', 'gender', 'mobile'])
  },
  'POST /api/basic/user/certification/save': ({user, body}: CallOf<typeof postApiBasicUserCertificationSave>) => {
    if ('id' in body) return keep(user, byId(user.certifiedPeople, body.id), body)
    check(user.certifiedPeople, body)
    return keep(user, undefined, body)
  },
  'POST /api/basic/user/certification/update': ({user, body}: CallOf<typeof postApiBasicUserCertificationUpdate>) => {
    const old = byId(user.certifiedPeople, body.id)
    // The entry itself is left out, or it would count as its own duplicate.
    check(without(user.certifiedPeople, old), body)
    return keep(user, old, body)
  },
  'DELETE /api/basic/user/certification/delete/:id': ({user, params}) => {
    const gone = byId(user.certifiedPeople, params.id)
    const others = user.certifiedPeople.filter((one) => one !== gone)
    // If the default goes, the entry at index 0 inherits the mark. Otherwise the marks stay as
    // they are.
    user.certifiedPeople = others.map((one, index) => ({
      ...one,
      isDefault: one.isDefault || (!!gone.isDefault && !index),
    }))
    return true
  },
}
