/**
 * Reads the shop's id from the parameters. Undefined means the user's own shop. A wrong id becomes 0, which the backend
 * refuses.
 */
export function shopIdOf({shopId, scene}: {shopId?: number | string | undefined; scene?: string}) {
  const id = scene ? scene.split('shopId')[1] : shopId
  return id || scene ? Number(id) || 0 : undefined
}
