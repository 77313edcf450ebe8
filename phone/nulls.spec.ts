// Has the backend answer null for each field once, on every page, and looks whether the page still shows. It takes a quarter of
// an hour, so it runs only with `npm run phone -- --nulls`.
import {expect, test} from '@playwright/test'
import {looks} from '../e2e/every-route/looks'
import {openLook} from './open'
import {readScreen} from './screen'

const {isArray} = Array

/** Rows of a list, and records by their id, have the same fields: these are made null at once. */
const fieldOf = (record: object, key: string, path: string) =>
  `${path}.${isArray(record) || /^\d+$/.test(key) ? '*' : key}`

function* listFields(record: unknown, path = ''): Generator<string> {
  if (!record || typeof record !== 'object') return
  for (const [key, value] of Object.entries(record)) {
    const field = fieldOf(record, key, path)
    if (!isArray(record) && value !== null) yield field
    yield* listFields(value, field)
  }
}

function withNull(record: unknown, field: string, path = ''): unknown {
  if (!record || typeof record !== 'object') return record
  const change = ([key, value]: [string, unknown]) => {
    const own = fieldOf(record, key, path)
    return [key, own === field ? null : withNull(value, field, own)]
  }
  const entries = Object.entries(record).map(change)
  return isArray(record) ? entries.map(([, value]) => value) : Object.fromEntries(entries)
}

/** The sandbox refuses what is asked for without an id. */
const isFault = (fault: string) => !/sandbox|wider than/.test(fault)

for (const look of looks.filter(({way}) => way === 'signed-in')) {
  test(`each field of ${look.name} is null once`, async () => {
    test.setTimeout(0)
    async function findFaults(change: (path: string, text: string) => string) {
      const phone = await openLook(look, change)
      phone.end()
      return [...phone.faults, ...readScreen(phone.look(), phone.size).faults].filter(isFault)
    }
    /** `missing`: the field for each path. */
    const findFaultsWithout = (missing: Record<string, string>) =>
      findFaults((path, text) => {
        const field = missing[path]
        return field ? JSON.stringify(withNull(JSON.parse(text), field)) : text
      })

    const fields = new Map<string, Set<string>>()
    await findFaults((path, text) => {
      const known = fields.get(path) ?? new Set()
      fields.set(path, known)
      for (const field of listFields({data: JSON.parse(text).data})) known.add(field)
      return text
    })
    const faults: string[] = []
    // One field of each answer at a time. Only when the page falls, it matters which of them it was.
    for (let turn = 0; [...fields.values()].some(({size}) => turn < size); turn++) {
      const missing = Array.from(fields, ([path, known]) => [path, [...known][turn]] as const)
      const chosen = missing.filter((one): one is [string, string] => !!one[1])
      if (!(await findFaultsWithout(Object.fromEntries(chosen))).length) continue
      for (const [path, field] of chosen) {
        const found = await findFaultsWithout({[path]: field})
        if (found.length) faults.push(`${path} ${field}: ${found.join('; ').slice(0, 400)}`)
      }
    }
    expect(faults).toEqual([])
  })
}
