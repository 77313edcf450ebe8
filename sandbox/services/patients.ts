/*
 * Keeps the user's list of patients. Saving and updating share one path: the input is completed
 * and checked, the list is replaced with at most one new default, and the user may be certified
 * along the way. The checks run before user.patients is assigned, so a refused request leaves the
 * list as it was. What the app receives is a view with details derived from the identity card.
 */
import type {NewPatient, Patient} from '@/api/basic/patient'
import {ID_CARD_REG} from '@/constants/patterns'
import {getAge, getGender, lacksGuardian} from '@/utils/identity-card'
import {isMobile} from '../accounts'
import type {User} from '../records/users'
import {byId, fail, newId} from '../service'
import type {Call, Service} from '../service'
import {isRefused} from '../trade/review'

/**
 * Every field is optional because a request may leave out anything. The function complete turns
 * this into a full patient or refuses.
 */
type Saved = Partial<NewPatient> & {id?: number | string; merchantId?: number}

/** The people for whom the user buys prescription medicines. */
export const patients: Service = {
  'GET /api/basic/patient/list': ({user, now}) => user.patients.map((patient) => patientView(patient, now)),
  'GET /api/basic/patient/query/:id': ({user, params, now}) => patientView(byId(user.patients, params.id!), now),

  'POST /api/basic/patient/save': ({user, body, now}: Call<Saved>) => {
    // Takes merchantId out, so that it isn't stored with the patient.
    const {merchantId: _, ...patient} = body
    if (user.patients.some(({certificateNumber}) => certificateNumber === patient.certificateNumber)) {
      fail('patient.known', '该就诊人已经添加过了')
    }
    // The new id comes last, so it wins over an id that the request may carry.
    const added = {...complete(patient, now), id: newId()}
    user.patients = keepOneDefault([...user.patients, added], added)
    return {id: added.id, syncUserCert: certify(user, patientView(added, now))}
  },

  'POST /api/basic/patient/update': ({user, body, now}: Call<Saved>) => {
    const {merchantId: _, id, ...changes} = body
    const old = byId(user.patients, id ?? 0)
    // Checks the merged patient, not the changes alone. A partial update therefore works, but a
    // new card number can make a guardian necessary. The old id is kept.
    const changed = {...complete({...old, ...changes}, now), id: old.id}
    // The same object must be in the list and in the second argument, since keepOneDefault
    // recognises it by identity.
    user.patients = keepOneDefault(
      user.patients.map((patient) => (patient === old ? changed : patient)),
      changed,
    )
    return {id: old.id, syncUserCert: certify(user, patientView(changed, now))}
  },

  'GET /api/basic/patient/delete/:id': ({user, params}) => {
    const gone = byId(user.patients, params.id!)
    user.patients = user.patients.filter((patient) => patient !== gone)
    return true
  },
}

/** Gender and age are not stored, since the number of the identity card tells them. */
const patientView = (patient: NewPatient & {id: number}, now: number): Patient => ({
  ...patient,
  gender: getGender(patient.certificateNumber, 1, 2),
  age: Number(getAge(patient.certificateNumber, now)),
  realVerified: isRefused(patient.name) ? '0' : '1',
})

/** If users save themselves as a patient before their name was checked, this counts as the check. */
function certify(user: User, {id, name, certificateNumber, mobile, relation, realVerified}: Patient) {
  // Relation 1 is the user. Converting it to text lets the number 1 and the text '1' both match.
  // An existing certification is never replaced here.
  if (String(relation) !== '1' || realVerified !== '1' || user.certifiedPeople.length) return undefined
  user.certifiedPeople = [{id, name, certificateNumber, mobile, realVerified, isDefault: true}]
  return '1'
}

function complete(
  {name, certificateNumber, mobile, relation, ...patient}: Partial<NewPatient>,
  now: number,
): NewPatient {
  if (!name || !relation) fail('patient.incomplete', '就诊人信息不完整，请补充后再保存')
  if (!certificateNumber || !ID_CARD_REG.test(certificateNumber)) fail('patient.card.wrong', '身份证号不正确')
  if (!isMobile(mobile)) fail('patient.phone.wrong', '手机号不正确')
  // Needs a card number that passed the pattern above, because the age is derived from it.
  if (lacksGuardian(certificateNumber, patient, now)) {
    fail('patient.guardian.missing', '未满18岁的就诊人需要成年监护人')
  }
  // The certificate type is only a default: one in the request comes later and wins.
  return {certificateType: 'ID_CARD_NUMBER', ...patient, name, certificateNumber, mobile, relation}
}

/**
 * Saving a patient who isn't the default leaves the others alone, so a list may have no default at
 * all. With a default A, saving B as the default clears A's mark and keeps B's.
 */
const keepOneDefault = <One extends {isDefault?: boolean | null}>(all: One[], saved: One) =>
  saved.isDefault ? all.map((one) => (one === saved ? one : {...one, isDefault: false})) : all
