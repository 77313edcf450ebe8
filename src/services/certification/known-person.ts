import {getApiBasicUserCertificationList, getApiBasicUserCertificationQuery} from '@/api/basic/certification'
import type {CertifiedPerson, NewCertification} from '@/api/basic/certification'
import {withOptionsOfNow} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {isSameIdNumber, toIdNumber} from '@/utils/identity-card'
import {toName} from '@/utils/name'

type Typed = Pick<NewCertification, 'name' | 'certificateNumber'>

// Old records can write the same name and number differently.
const hasName = ({name}: CertifiedPerson, typed: Typed) => toName(name) === typed.name
const hasNumber = ({certificateNumber}: CertifiedPerson, typed: Typed) =>
  isSameIdNumber(certificateNumber, typed.certificateNumber)

/** A father and his son can have the same name, but not nearly the same number. */
const hasSimilarNumber = ({certificateNumber}: CertifiedPerson, typed: Typed) => {
  const saved = toIdNumber(certificateNumber)
  return [...typed.certificateNumber].filter((char, index) => char !== saved[index]).length <= 3
}

const isSamePerson = (person: CertifiedPerson, typed: Typed) => hasName(person, typed) && hasNumber(person, typed)

export const isVerifiedAs = (person: CertifiedPerson, typed: Typed) =>
  person.realVerified !== '0' && isSamePerson(person, typed)

/**
 * Some backends mask the numbers in the list, as in "310101********1236". If the typed number fits, this writes it in
 * place of the masked one.
 */
function unmask(person: CertifiedPerson, {certificateNumber}: Typed): CertifiedPerson {
  const [start = '', end] = toIdNumber(person.certificateNumber).split(/\*+/)
  const fits = !!end && certificateNumber.startsWith(start) && certificateNumber.endsWith(end)
  return fits ? {...person, certificateNumber} : person
}

/**
 * Finds the user's own record of the person whose name and number were typed. Somebody who was refused is also found by
 * the name and a similar number, because the number may have been mistyped. Saved as a second person, they would be
 * verified, but the refused record would stay the default, and so they couldn't buy medicine.
 *
 * Another account may have verified the same person. Then `isVerifiedElsewhere` is true, and that account's record stays
 * out of the answer, because nothing may be written to it.
 */
export async function findKnownPerson(typed: Typed, options?: RequestOptions) {
  const query = withOptionsOfNow(getApiBasicUserCertificationQuery)
  const all = (await getApiBasicUserCertificationList(undefined, options)) ?? []
  const verified = all.find((one) => isVerifiedAs(one, typed))
  if (verified) return {own: verified}
  const found = await query(typed.certificateNumber, options)
  const isFound = !!found && hasNumber(found, typed)
  // The query tells which of the masked records has the number. But only the list tells who was refused.
  const known = isFound && all.find(({id}) => String(id) === String(found.id))
  if (known) return {own: {...known, name: found.name, certificateNumber: found.certificateNumber}}
  const people = isFound ? all.map((one) => unmask(one, typed)) : all
  return {
    own:
      people.find((one) => isVerifiedAs(one, typed)) ??
      people.find((one) => hasNumber(one, typed)) ??
      people.find((one) => one.realVerified === '0' && hasName(one, typed) && hasSimilarNumber(one, typed)),
    isVerifiedElsewhere: isFound && isVerifiedAs(found, typed),
  }
}
