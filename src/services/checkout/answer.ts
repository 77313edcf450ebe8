import get from 'es-toolkit/compat/get'
import type {TradeRenderResult} from '@/api/trade/checkout'
import {RefJson} from '@/utils/ref-json'

/** What stands before the way in a `$ref`. */
const ROOT_LENGTH = 6

/**
 * The backend says some things only once: elsewhere stands their id, or a record `{$ref}` with the way to them from the
 * top. Here each place gets its value, so nobody else need know.
 */
export function resolveReferences(answer: TradeRenderResult): TradeRenderResult {
  const root = RefJson.parse<TradeRenderResult>(JSON.stringify(answer))
  resolveIn(root, root, new Set())
  return root
}

function resolveIn(root: object, value: unknown, seen: Set<object>) {
  if (typeof value !== 'object' || !value || seen.has(value)) return
  seen.add(value)
  for (const [key, one] of Object.entries(value)) {
    const way: unknown = one?.$ref
    if (typeof way === 'string' && way) Object.assign(value, {[key]: get(root, way.slice(ROOT_LENGTH))})
    else resolveIn(root, one, seen)
  }
}
