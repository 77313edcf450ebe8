/** Shop SKUs, or general codes, in place of others. */
type Moves = Record<string, number | string>

/**
 * Lines go on naming the SKUs with which they came into the checkout, so these have to lead to those of the latest store.
 * Goods that have come from another type of shop are asked for by their general codes: these lead there too.
 */
export function addMoves(before: Moves = {}, moves: Moves, codes: Moves): Moves {
  const ofCodes = Object.entries(codes).flatMap(([code, id]) => (moves[id] ? [[code, moves[id]] as const] : []))
  // What this store change doesn't name belongs to another store's part.
  const older = Object.entries(before).map(([id, now]) => [id, moves[now] ?? now] as const)
  return {...Object.fromEntries([...older, ...ofCodes]), ...moves}
}
