import {isEqual} from 'es-toolkit/predicate/isEqual'
import {pickBy} from 'es-toolkit/object/pickBy'

/** What a page may put into a form with `Values`. Null and undefined empty a field. */
export type Filling<Values> = {[Name in keyof Values]?: Values[Name] | null | undefined}

const isSame = (one: unknown, other: unknown) => isEqual(one ?? '', other ?? '')

/**
 * Picks the part of an answer that may go into a form. `before` is the form when the question was asked, and `about`
 * names the fields that tell whom the form is about. If that is somebody else, the answer replaces them only as a
 * whole, and only while nothing has been touched. So the form never mixes two people. Undefined if it stays as it is.
 */
export function pickUntouched<Values extends object>(
  answer: Values,
  {now, before, about = []}: {now: Values; before: Values; about?: readonly (keyof Values)[]},
): Partial<Values> | undefined {
  const isTouched = (name: keyof Values) => !isSame(now[name], before[name])
  const isOther = about.some((name) => !isSame(now[name], answer[name]) && (isTouched(name) || !isSame(now[name], '')))
  if (!isOther) return pickBy(answer, (_, name) => !isTouched(name as keyof Values))
  const names = [...about, ...(Object.keys(answer) as (keyof Values)[])]
  return names.some(isTouched) ? undefined : answer
}
