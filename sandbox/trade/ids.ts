/** Ids as the page designer keeps them: a list, or joined by commas. */
export const idsOf = (ids: unknown) =>
  String(ids ?? '')
    .split(',')
    .map(Number)
    .filter(Boolean)
