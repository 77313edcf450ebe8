/** Leads from a shop SKU or general code to the SKU that replaces it. */
type Moves = Record<string, number | string>

/**
 * The checkout's lines keep the SKUs with which they came, so these must lead to the SKUs of the latest store. Goods
 * from another type of shop are requested by their general codes, which must lead there too.
 */
export function addMoves(before: Moves = {}, moves: Moves, codes: Moves): Moves {
  const ofCodes = Object.entries(codes).flatMap(([code, id]) => (moves[id] ? [[code, moves[id]] as const] : []))
  // Goods that this change doesn't name belong to another store.
  const older = Object.entries(before).map(([id, now]) => [id, moves[now] ?? now] as const)
  return {...Object.fromEntries([...older, ...ofCodes]), ...moves}
}
