import type {LevelCondition} from '@/api/member/levels'
import {UP_CONDITION_TYPE_DICT} from '@/constants/member'
import {t} from '@/services/intl'

/** So much of one measure takes a member to a level. */
export interface Condition {
  measure: string
  label: string
  target: number
  /** What the member has beyond that, if it is known; below 0, what is missing. */
  difference: number | undefined
}

function readCondition({left, right, difference}: LevelCondition): Condition | undefined {
  if (!left || !right) return undefined
  const id = UP_CONDITION_TYPE_DICT[left.code]
  const label = left.name || (id ? t(id) : '')
  return {measure: left.code, label, target: right.value ?? 0, difference: difference ?? undefined}
}

/** Those in the groups below a node, the first branch first. "And" and "or" look alike. */
const conditionsBelow = ({head, tail}: LevelCondition): Condition[] =>
  [head, tail].flatMap((node) => (node ? [readCondition(node) ?? [], conditionsBelow(node)].flat() : []))

/** What a level takes: a single condition, which stands on its card, or several. */
export function conditionsOf(tree: LevelCondition | null | undefined): {single?: Condition; several: Condition[]} {
  const single = tree && readCondition(tree)
  return single ? {single, several: []} : {several: tree ? conditionsBelow(tree) : []}
}
