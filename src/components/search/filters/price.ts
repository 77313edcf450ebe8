type Price = number | ''

/** Reads the whole number at the start of a text. Without one, the result is an empty text. */
export function parsePrice(text: string): Price {
  const price = Number.parseInt(text, 10)
  return Number.isNaN(price) ? '' : price
}

/** Swaps the two prices if the first is higher. */
export const inOrder = ({lowPrc, highPrc}: {lowPrc: Price; highPrc: Price}) =>
  lowPrc !== '' && highPrc !== '' && lowPrc > highPrc ? {lowPrc: highPrc, highPrc: lowPrc} : {lowPrc, highPrc}
