import type {SearchAggregations} from '@/api/item/search'

const orElse = <Row>(offered: Row[] | null | undefined, chosen: Row[]) => (offered?.length ? offered : chosen)

/**
 * If the backend offers no options for a filter, the ones already chosen are listed, so that they can be switched off.
 */
export function withChosenOptions<Answer extends SearchAggregations>(answer: Answer): Answer {
  const {chosen} = answer
  if (!chosen?.length) return answer
  const namesOf = (wanted: string) =>
    chosen.flatMap(({type, key, name}) => (type === wanted && key != null && name != null ? {key, name} : []))
  const groups = new Map<string, {name: string}[]>()
  for (const {key, name} of namesOf('ATTRIBUTE')) {
    groups.set(String(key), [...(groups.get(String(key)) ?? []), {name}])
  }
  const attributes = Array.from(groups, ([group, nameAndCounts]) => ({group, nameAndCounts}))
  return {
    ...answer,
    attributes: orElse(answer.attributes, attributes),
    brands: orElse(answer.brands, namesOf('BRAND')),
    frontCategories: orElse(answer.frontCategories, namesOf('FRONT_CATEGORY')),
  }
}
