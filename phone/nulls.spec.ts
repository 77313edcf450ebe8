// Opens every page again and again, with another field of the backend's answers set to null each time, and checks that
// the page still shows. It takes ten minutes, so it runs only with `npm run phone -- --nulls`.
import {expect, test} from '@playwright/test'
import {groupBy, mapValues} from 'es-toolkit'
import {looks} from '../e2e/every-route/looks'
import {openLook} from './open'
import {readScreen} from './screen'

interface Field {
  path: string
  /** The field's place in the answer, such as ".data.rows.*.price". */
  field: string
}

const {isArray} = Array

/**
 * All rows of a list have the same fields, and so have records that are stored by id. Such a field is set to null in
 * all of them at once.
 */
const fieldOf = (record: object, key: string, parent: string) =>
  `${parent}.${isArray(record) || /^\d+$/.test(key) ? '*' : key}`

function* listFields(record: unknown, parent = ''): Generator<string> {
  if (!record || typeof record !== 'object') return
  for (const [key, value] of Object.entries(record)) {
    const field = fieldOf(record, key, parent)
    if (!isArray(record) && value !== null) yield field
    yield* listFields(value, field)
  }
}

function withNull(record: unknown, wanted: string, parent = ''): unknown {
  if (!record || typeof record !== 'object') return record
  const change = (value: unknown, key: string | number) => {
    const field = fieldOf(record, String(key), parent)
    return field === wanted ? null : withNull(value, wanted, field)
  }
  return isArray(record) ? record.map(change) : mapValues(record as Record<string, unknown>, change)
}

/**
 * Two kinds of faults don't count here. The sandbox rightly refuses requests without an id, and the width doesn't
 * matter.
 */
const isFault = (fault: string) => !/sandbox|wider than/.test(fault)

for (const look of looks.filter(({way}) => way === 'signed-in')) {
  test(`each field of ${look.name} is null once`, async () => {
    test.setTimeout(0)
    async function findFaults(change: (path: string, text: string) => string) {
      const phone = await openLook(look, {change})
      phone.end()
      return [...phone.faults, ...readScreen(phone.look(), phone.size).faults].filter(isFault)
    }
    /** `missing` may hold only one field of each answer. */
    const findFaultsWithout = (missing: Field[]) =>
      findFaults((path, text) => {
        const field = missing.find((one) => one.path === path)?.field
        return field ? JSON.stringify(withNull(JSON.parse(text), field)) : text
      })

    const known = new Map<string, Set<string>>()
    await findFaults((path, text) => {
      const fields = listFields({data: JSON.parse(text).data})
      known.set(path, new Set([...(known.get(path) ?? []), ...fields]))
      return text
    })
    const numbered = [...known].flatMap(([path, fields]) => [...fields].map((field, index) => ({path, field, index})))
    const faults: string[] = []
    // One field of each answer is null at a time, to save openings. If the page then has a fault, each field is tried
    // alone.
    for (const missing of Object.values(groupBy(numbered, ({index}) => index))) {
      if (!(await findFaultsWithout(missing)).length) continue
      for (const one of missing) {
        const found = await findFaultsWithout([one])
        if (found.length) faults.push(`${one.path} ${one.field}: ${found.join('; ').slice(0, 400)}`)
      }
    }
    expect(faults).toEqual([])
  })
}
