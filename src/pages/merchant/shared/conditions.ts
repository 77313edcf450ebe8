import type {SettledCondition} from '@/api/item/merchant'
import {
  MERCHANT_APPLY_CONDITION_FIELD,
  MERCHANT_APPLY_CONDITION_NAME,
  MERCHANT_APPLY_CONDITION_VALUE,
} from '@/constants/merchant-apply'
import {basicRows} from './rows'
import type {Condition, RowName} from './rows'

const fieldOf: Record<string, Condition | undefined> = MERCHANT_APPLY_CONDITION_FIELD

/** Without these nobody can apply, whatever the operator asks for. */
const MUSTS: RowName[] = ['name', 'lego', 'legoMobile', 'socialCreditCode', 'categoryList']

/** They are long to write: the form asks for them only where it has to. */
const ONLY_IF_REQUIRED: RowName[] = ['bizScope', 'companyDsp']

/** What the operator asks of a merchant who wants to sell. */
export function readConditions(conditions: readonly SettledCondition[] | null | undefined) {
  const known = new Set<string>(basicRows)
  const required = new Set<string>(MUSTS)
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
    /** Articles to accept. */
    agreements,
    isRequired: (name: RowName) => required.has(name),
    /** Whether the form has the row. */
    isAsked: (name: RowName) => (ONLY_IF_REQUIRED.includes(name) ? required : known).has(name),
    /** Whether the row shows in what was sent. */
    isShown: (name: RowName) => known.has(name),
  }
}

export type Conditions = ReturnType<typeof readConditions>
