type Price = number | ''

/** The whole number at the start of what was typed; an empty text without one. */
export function parsePrice(text: string): Price {
  const price = Number.parseInt(text, 10)
  return Number.isNaN(price) ? '' : price
}

/** A range typed the other way round is meant all the same. */
export const inOrder = ({lowPrc, highPrc}: {lowPrc: Price; highPrc: Price}) =>
  lowPrc !== '' && highPrc !== '' && lowPrc > highPrc ? {lowPrc: highPrc, highPrc: lowPrc} : {lowPrc, highPrc}
