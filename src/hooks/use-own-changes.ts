import {useRef} from 'react'
import {pickBy} from 'es-toolkit/object/pickBy'
import {isEqual} from 'es-toolkit/predicate/isEqual'

/** The backend may write a number where a form has a text. */
const isSame = (one: unknown, other: unknown) =>
  typeof one === 'object' && one ? isEqual(one, other) : String(one ?? '') === String(other ?? '')

/**
 * For a form that edits a record. Another phone with the same account may have changed the record since the form opened.
 * So the form asks for the newest record before it saves. The returned function then replaces only those of its fields
 * that were changed in this form.
 *
 *     const addOwnChanges = useOwnChanges<Title>()
 *     await saveTitle(addOwnChanges(typed, {opened, newest: await findTitle(id)}))
 *
 * Each list in `parts` names fields that belong together, such as a street and a house number. If one of them was changed
 * here, all of them are saved as this form shows them.
 */
export function useOwnChanges<Fields extends object>(...parts: (keyof Fields)[][]) {
  /**
   * If a try fails and the person changes a field back, it still counts as changed, because the failed try may have
   * arrived all the same.
   */
  const changed = useRef(new Set<keyof Fields>())

  return (typed: Fields, {opened, newest}: {opened: object; newest: object | null | undefined}): Fields => {
    const before = opened as Partial<Fields>
    for (const name of Object.keys(typed) as (keyof Fields)[]) {
      if (isSame(typed[name], before[name])) continue
      for (const one of parts.find((part) => part.includes(name)) ?? [name]) changed.current.add(one)
    }
    const others = pickBy({...newest}, (_, name) => name in typed && !changed.current.has(name as keyof Fields))
    return {...typed, ...others}
  }
}
