/** Maps shop SKUs or general codes to the SKUs that replace them. */
type Moves = Record<string, number | string>

/**
 * Adds a switch of stores to the earlier ones. Lines keep the SKUs with which they came into the checkout, so these
 * must lead to the SKUs of the latest store. Goods that have moved to another type of shop are asked for by their
 * general codes, which must lead there too.
 */
export function addMoves(before: Moves = {}, moves: Moves, codes: Moves): Moves {
  const ofCodes = Object.entries(codes).flatMap(([code, id]) => (moves[id] ? [[code, moves[id]] as const] : []))
  // If the answer to the last switch was lost, `moves` starts from the store before it. This switch replaces that one.
  const replaced = Object.fromEntries(Object.entries(moves).map(([id, next]) => [before[id] ?? id, next]))
  // Entries that this switch doesn't name belong to another store's goods.
  const older = Object.entries(before).map(([id, now]) => [id, replaced[now] ?? now] as const)
  return {...Object.fromEntries([...older, ...ofCodes]), ...moves}
}
