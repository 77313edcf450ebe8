import {
  getApiItemContentUpListIsOp,
  postApiItemContentUpBatchCancel,
  postApiItemContentUpCancel,
  postApiItemContentUpCreate,
} from '@/api/item/user-operations'
import type {UserOperation} from '@/api/item/user-operations'
import {useCommonData} from '@/services/common-data'
import {findIfLost} from '@/services/failures'
import {useAnswer} from './use-answer'
import {useCountChanges} from './use-tell-change'

type Operation = Parameters<typeof postApiItemContentUpCreate>[0]
type Done = Awaited<ReturnType<typeof getApiItemContentUpListIsOp>>

const includes = (done: Done, opType: UserOperation) => !!done?.[0]?.operated?.includes(opType)

/**
 * Follows a store, keeps an item as a favourite or likes an article. If `isOn` is false, this takes it back. If the
 * answer is lost, the backend is asked whether it is done: people would press again, and so undo it.
 */
export function setOperation(isOn: boolean, {itemName, shopName, ...operation}: Operation) {
  const {opType, targetId, targetType} = operation
  const cancel = targetType === 'UGC_ARTICLE' ? postApiItemContentUpCancel : postApiItemContentUpBatchCancel
  const sent = isOn
    ? postApiItemContentUpCreate({...operation, itemName, shopName})
    : cancel({...operation, targetId: [targetId]})
  return findIfLost(
    sent,
    async () => includes(await getApiItemContentUpListIsOp({targetId, targetType}), opType) === isOn,
  )
}

/**
 * A button that follows a store, keeps an item or likes an article, and takes that back with the next press. `wasOn`
 * counts until the backend has told how it stands.
 */
export function useOperation(operation: Operation, wasOn = false) {
  const {opType, targetId, targetType} = operation
  const {user} = useCommonData()
  const done = useAnswer(user.id ? getApiItemContentUpListIsOp : null, {targetId, targetType})
  const isOn = done.data === undefined ? wasOn : includes(done.data, opType)
  // People press again after a failure. If the button has moved by then, they must know, or they undo their change.
  useCountChanges(isOn ? 'on' : 'off')
  return {isOn, change: () => setOperation(!isOn, operation), refetch: done.refetch}
}
