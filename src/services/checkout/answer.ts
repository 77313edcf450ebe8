import get from 'es-toolkit/compat/get'
import type {Calculation} from '@/api/trade/checkout'
import {RefJson} from '@/utils/ref-json'

/** The length of "$root.", with which every `$ref` begins. */
const ROOT_LENGTH = 6

/**
 * The backend writes some values only once. Their other places hold an id, or a record `{$ref}` with the path to the
 * value. This puts the value into each of these places.
 */
export function resolveReferences(answer: Calculation): Calculation {
  const root = RefJson.parse<Calculation>(JSON.stringify(answer))
  resolveIn(root, root, new Set())
  return root
}

function resolveIn(root: object, value: unknown, seen: Set<object>) {
  if (typeof value !== 'object' || !value || seen.has(value)) return
  seen.add(value)
  for (const [key, one] of Object.entries(value)) {
    const path: unknown = one?.$ref
    if (typeof path === 'string' && path) Object.assign(value, {[key]: get(root, path.slice(ROOT_LENGTH))})
    else resolveIn(root, one, seen)
  }
}
