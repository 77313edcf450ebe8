/** 0 for what names no shop, which the backend then refuses. Nothing, if none was asked for. */
export function shopIdOf({shopId, scene}: {shopId?: number | string | undefined; scene?: string}) {
  const id = scene ? scene.split('shopId')[1] : shopId
  return id || scene ? Number(id) || 0 : undefined
}
