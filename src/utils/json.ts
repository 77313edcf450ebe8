/**
 * What a JSON text from a link, the storage or an answer holds. The fallback stands in for a text that is missing or
 * broken, for "null", and for a value of another kind than its own, such as a record where a list is expected.
 */
export function readJson<Value>(text: string | null | undefined, fallback: Value): Value {
  try {
    const value = JSON.parse(text ?? '') ?? fallback
    return fallback == null || kindOf(value) === kindOf(fallback) ? value : fallback
  } catch {
    return fallback
  }
}

/** A field of such a value where a text is expected: nobody has checked what stands in it. */
export const ifText = (value: unknown) => (typeof value === 'string' ? value : undefined)

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)
