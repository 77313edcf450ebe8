import {isPlainObject} from 'es-toolkit/predicate/isPlainObject'

/**
 * JSON that keeps identity: a record that occurs several times is written once, with an id, and its other places hold
 * only that id. After parsing, all these places hold the same object again.
 */
export const RefJson = {...getInstance('@id:'), getInstance}

const ID = '@id'

type Holder = Record<string, unknown>

/** Ids begin with `prefix`. No text in the data may begin with it, or it would be read as an id. */
function getInstance(prefix: string) {
  const isReference = (value: unknown): value is string => typeof value === 'string' && value.startsWith(prefix)
  return {
    parse<Value>(text: string): Value {
      const records = new Map<unknown, Holder>()
      const places: {holder: Holder; key: string; id: string}[] = []
      const value = JSON.parse(text, function (this: Holder, key, one: unknown) {
        if (key === ID) {
          records.set(one, this)
          return undefined
        }
        if (isReference(one)) places.push({holder: this, key, id: one})
        return one
      })
      for (const {holder, key, id} of places) {
        const record = records.get(id)
        if (!record) throw new Error(`Can not find object for refId: ${id}`)
        holder[key] = record
      }
      return value
    },
    stringify(value: unknown) {
      const ids = new Map<unknown, string>()
      return JSON.stringify(value, (_, one: unknown) => {
        if (!isPlainObject(one)) return one
        const known = ids.get(one)
        if (known) return known
        const id = prefix + newId()
        ids.set(one, id)
        return {...one, [ID]: id}
      })
    },
  }
}

/** A UUID of version 4. Ids need only be unique within one text. */
const newId = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16)
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16)
  })
