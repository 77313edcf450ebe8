import type {
  getApiItemContentUpListIsOp,
  postApiItemContentUpBatchCancel,
  postApiItemContentUpCreate,
} from '@/api/item/user-operations'
import type {UserOperation} from '@/api/item/user-operations'
import {byId, fail, type Call, type CallOf, type Service} from '../service'

/** Which of a user's lists an operation writes. The latest stands first. */
const lists = {'SHOP CONCERN': 'followedShopIds', 'ITEM FAVORITES': 'favouriteItemIds'} as const

const listFor = (targetType: string, opType: string) =>
  lists[`${targetType} ${opType}` as keyof typeof lists] ??
  fail('content.up.type.unknown', `暂不支持的操作：${targetType} ${opType}`)

function look({user, data, body, now}: CallOf<typeof postApiItemContentUpCreate>) {
  const shopItemId = byId(data.shopItems, body.targetId).id
  user.viewedItems = [{shopItemId, at: now}, ...user.viewedItems.filter((one) => one.shopItemId !== shopItemId)]
}

function create(call: CallOf<typeof postApiItemContentUpCreate>) {
  const {user, data, body} = call
  if (body.targetType === 'ITEM' && body.opType === 'LOOK') look(call)
  else {
    const list = listFor(body.targetType, body.opType)
    const {id} = body.targetType === 'SHOP' ? byId(data.shops, body.targetId) : byId(data.shopItems, body.targetId)
    user[list] = [id, ...user[list].filter((one) => one !== id)]
  }
  return true
}

function cancel({user, body: {opType, targetId, targetType}}: CallOf<typeof postApiItemContentUpBatchCancel>) {
  const isMeant = (id: number) => targetId.some((one) => Number(one) === id)
  if (targetType === 'ITEM' && opType === 'LOOK') {
    user.viewedItems = user.viewedItems.filter(({shopItemId}) => !isMeant(shopItemId))
  } else {
    const list = listFor(targetType, opType)
    user[list] = user[list].filter((id) => !isMeant(id))
  }
  return true
}

/** What a user has done with each of the targets. */
function findOperations({user, query}: Call<{}>): Awaited<ReturnType<typeof getApiItemContentUpListIsOp>> {
  const doneWith = (id: number): UserOperation[] => {
    if (query.targetType === 'SHOP') return user.followedShopIds.includes(id) ? ['CONCERN'] : []
    return user.favouriteItemIds.includes(id) ? ['FAVORITES'] : []
  }
  return query.targetId.split(',').map((id) => ({targetId: Number(id), operated: doneWith(Number(id))}))
}

export const userOperations: Service = {
  'POST /api/item/content/up/create': create,
  'POST /api/item/content/up/batch-cancel': cancel,
  'GET /api/item/content/up/list-is-op': findOperations,
}
