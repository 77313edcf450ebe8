import type {LevelCondition} from '@/api/member/levels'
import {UP_CONDITION_TYPE_DICT} from '@/constants/member'
import {t} from '@/services/intl'

/** What a member must reach for a level, such as a number of orders or an amount spent. */
export interface Condition {
  measure: string
  label: string
  target: number
  /** How far the member is above the target. A negative number is what is still missing. */
  difference: number | undefined
}

function readCondition({left, right, difference}: LevelCondition): Condition | undefined {
  if (!left || !right) return undefined
  const id = UP_CONDITION_TYPE_DICT[left.code]
  const label = left.name || (id ? t(id) : '')
  return {measure: left.code, label, target: right.value ?? 0, difference: difference ?? undefined}
}

/** All conditions of a tree, from left to right. The page doesn't distinguish "and" from "or". */
const conditionsBelow = ({head, tail}: LevelCondition): Condition[] =>
  [head, tail].flatMap((node) => {
    if (!node) return []
    const own = readCondition(node)
    return own ? [own, ...conditionsBelow(node)] : conditionsBelow(node)
  })

/** The conditions of a level. A single one is drawn on the level's card, several in a list. */
export function conditionsOf(tree: LevelCondition | null | undefined): {single?: Condition; several: Condition[]} {
  const single = tree && readCondition(tree)
  return single ? {single, several: []} : {several: tree ? conditionsBelow(tree) : []}
}
