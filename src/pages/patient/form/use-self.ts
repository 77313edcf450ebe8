import {useRef} from 'react'
import type {RefObject} from 'react'
import {pick} from 'es-toolkit/object/pick'
import {pickBy} from 'es-toolkit/object/pickBy'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {FormHandle} from '@/kit/form-builder'
import {getCommonData, shopperMobileOf} from '@/services/common-data'
import {describe, readPerson} from './record'
import type {Person} from './record'

/** Fills in the user's verified identity if they are the patient, and undoes that if they choose another relation. */
export function useSelf(form: RefObject<FormHandle<Person> | null>) {
  const change = useRef<{filled: Partial<Person>; before: Partial<Person>}>(undefined)

  /** Undoes `fillIn`, except for fields that the user has changed since. */
  function takeBack() {
    if (!change.current) return
    const {filled, before} = change.current
    change.current = undefined
    const now = form.current!.getFieldsValue()
    const values = {...now, ...pickBy(before, (_, field) => now[field] === filled[field])}
    form.current!.setFieldsValue({...values, ...describe(values.certificateNumber)})
  }

  function fillIn(self: CertifiedPerson) {
    takeBack()
    // The kind of certificate stays an identity card, even if the user was verified with another one: its number can
    // still be typed.
    const filled = readPerson({...self, mobile: self.mobile || shopperMobileOf(getCommonData())})
    const fields = Object.keys(filled) as (keyof Person)[]
    change.current = {filled, before: pick(form.current!.getFieldsValue(), fields)}
    form.current!.setFieldsValue(filled)
  }

  return {fillIn, takeBack}
}
