/**
 * Parses a JSON text from a link, the storage or an answer. The fallback replaces a text that is missing or broken,
 * "null", and a value of another kind than the fallback, such as a record where a list is expected.
 */
export function readJson<Value>(text: string | null | undefined, fallback: Value): Value {
  try {
    const value = JSON.parse(text ?? '') ?? fallback
    return fallback == null || kindOf(value) === kindOf(fallback) ? value : fallback
  } catch {
    return fallback
  }
}

/** Guards against a field of parsed JSON that should be a text and isn't. */
export const ifText = (value: unknown) => (typeof value === 'string' ? value : undefined)

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)
