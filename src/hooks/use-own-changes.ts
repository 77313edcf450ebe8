import {useRef} from 'react'
import {difference} from 'es-toolkit/array/difference'
import {union} from 'es-toolkit/array/union'
import {mapValues} from 'es-toolkit/object/mapValues'
import {isEqual} from 'es-toolkit/predicate/isEqual'

/** The backend may write a number where a form has a text, and null where a form has an empty text or false. */
const textOf = (value: unknown) => (value === false ? '' : String(value ?? ''))
const isSame = (one: unknown, other: unknown) =>
  typeof one === 'object' && one ? isEqual(one, other) : textOf(one) === textOf(other)

/**
 * For a form that edits a record. Another phone with the same account may have changed the record since the form opened.
 * So the form asks for the newest record before it saves. The returned function then takes the fields that were changed
 * in this form from the form, and all others from the newest record.
 *
 *     const addOwnChanges = useOwnChanges<Title>(['company', 'taxpayerCode'])
 *     await saveTitle(addOwnChanges(typed, {opened, newest: await findTitle(id)}))
 *
 * Each list in `parts` names fields that belong together, such as a street and a house number. If one of them was changed
 * here, all of them are saved as this form shows them.
 *
 * Any other field whose value is an array, such as a patient's allergies, also keeps what others have added to it.
 */
export function useOwnChanges<Fields extends object>(...parts: (keyof Fields)[][]) {
  /**
   * What the form held at each press. If a try fails and the person changes a field back, it still counts as changed,
   * because the failed try may have arrived all the same.
   */
  const tries = useRef<Partial<Fields>[]>([])

  return (typed: Fields, {opened, newest}: {opened: object; newest: object | null | undefined}): Fields => {
    tries.current.push(typed)
    if (!newest) return typed
    const [before, now] = [opened, newest] as Partial<Fields>[]
    const isChanged = (name: keyof Fields) => tries.current.some((one) => !isSame(one[name], before[name]))
    return mapValues(typed, (own, name) => {
      const part = parts.find((one) => one.includes(name))
      if (!(part ?? [name]).some(isChanged)) return now[name]
      if (part || !Array.isArray(own)) return own
      const shown = [before, ...tries.current].flatMap((one) => one[name] ?? [])
      return union(own, difference(now[name] ?? [], shown))
    }) as Fields
  }
}
