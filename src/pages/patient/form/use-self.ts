import {useRef} from 'react'
import type {RefObject} from 'react'
import {pick} from 'es-toolkit/object/pick'
import {pickBy} from 'es-toolkit/object/pickBy'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {FormHandle} from '@/kit/form-builder'
import {getCommonData, shopperMobileOf} from '@/services/common-data'
import {describe, readPerson} from './record'
import type {Person} from './record'

/** Fills in what the user has proved of themselves, and takes it back when the patient is somebody else after all. */
export function useSelf(form: RefObject<FormHandle<Person> | null>) {
  const change = useRef<{filled: Partial<Person>; before: Partial<Person>}>(undefined)

  /** What was typed since stays. */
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
    // The kind of papers stays: who has proved their name with others can still type the number of an identity card.
    const filled = readPerson({...self, mobile: self.mobile || shopperMobileOf(getCommonData())})
    const fields = Object.keys(filled) as (keyof Person)[]
    change.current = {filled, before: pick(form.current!.getFieldsValue(), fields)}
    form.current!.setFieldsValue(filled)
  }

  return {fillIn, takeBack}
}
