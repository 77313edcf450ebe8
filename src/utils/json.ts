/** Fields that hold a number, such as `salePrc`, `likeCount` and `total`. Ids and phone numbers stay as they come. */
const NUMBER =
  /^(amount|available|balance|count|currentUse|delta|difference|discount|fee|growth|inStock|infcode|integral|inventory|level|limit|points?|price|qty|quantity|rank|remain|reward|sendNumber|tariff|total)$|(Amount|[Aa]mt|Balance|Cnt|Count|Currency|Days|Discount|Fee|Income|Integral|Inventory|Level|Limit|Millis|[Mm]oney|Pay|Point|PointNum|Points|Prc|Price|Profit|Qty|Quantity|Ratio|Reward|Size|Step|Tariff|Threshold|Times|Total|offsetDay|relativeDay)$/

/** These are texts, although their names end like those of numbers. */
const TEXT = /^(demandCount|isOpenPoint|popTimes|remainQty)$/

/** Fields that hold a time. Only 9 to 13 digits are milliseconds: "20260614" and "20260614093000" stay texts. */
const TIME = /(At|Date|Time|birthday)$/

/** Parses a JSON text. Many backends write numbers as texts, such as "99.00". Those in the fields above are read as numbers. */
export const parseJson = (text: string) =>
  JSON.parse(
    text.replace(/"(\w+)":\s*"(-?(?:0|[1-9]\d{0,14})(?:\.\d+)?)"/g, (pair: string, name: string, value: string) =>
      (NUMBER.test(name) && !TEXT.test(name)) || (TIME.test(name) && /^-?\d{9,13}$/.test(value))
        ? `"${name}":${value}`
        : pair,
    ),
  )

/**
 * Parses a JSON text from a link, the storage or an answer. The fallback replaces a text that is missing or broken,
 * "null", and a value of another kind than the fallback, such as a record where a list is expected.
 */
export function readJson<Value>(text: string | null | undefined, fallback: Value): Value {
  try {
    const value = parseJson(text ?? '') ?? fallback
    return fallback == null || kindOf(value) === kindOf(fallback) ? value : fallback
  } catch {
    return fallback
  }
}

/** Guards against a field of parsed JSON that should be a text and isn't. */
export const ifText = (value: unknown) => (typeof value === 'string' ? value : undefined)

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)
