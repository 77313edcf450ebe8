import type {SettledCondition} from '@/api/item/merchant'
import {
  MERCHANT_APPLY_CONDITION_FIELD,
  MERCHANT_APPLY_CONDITION_NAME,
  MERCHANT_APPLY_CONDITION_VALUE,
} from '@/constants/merchant-apply'
import {basicRows} from './rows'
import type {Condition, RowName} from './rows'

const fieldOf: Record<string, Condition | undefined> = MERCHANT_APPLY_CONDITION_FIELD

const ALWAYS_REQUIRED: RowName[] = ['name', 'lego', 'legoMobile', 'socialCreditCode', 'categoryList']

/** These texts are long to write, so the form shows them only if they are required. */
const ONLY_IF_REQUIRED: RowName[] = ['bizScope', 'companyDsp']

/** Translates the operator's conditions for new merchants into rows of the form. */
export function readConditions(conditions: readonly SettledCondition[] | null | undefined) {
  const known = new Set<string>(basicRows)
  const required = new Set<string>(ALWAYS_REQUIRED)
  const agreements = []
  for (const {settledName, condition, cmsMiscArticleBO: article} of conditions ?? []) {
    if (settledName === MERCHANT_APPLY_CONDITION_NAME.agreement) {
      if (article) agreements.push(article)
      continue
    }
    const field = fieldOf[settledName ?? '']
    if (!field) continue
    known.add(field)
    if (condition !== MERCHANT_APPLY_CONDITION_VALUE.optional) required.add(field)
  }
  return {
    agreements,
    isRequired: (name: RowName) => required.has(name),
    isAsked: (name: RowName) => (ONLY_IF_REQUIRED.includes(name) ? required : known).has(name),
    /** Whether the page about a sent application shows the row. */
    isShown: (name: RowName) => known.has(name),
  }
}

export type Conditions = ReturnType<typeof readConditions>
