import {randomUUID} from 'node:crypto'
import {fail} from '../service'

/**
 * Pages that open without a login, because an iPhone's web view doesn't have the app's cookies. So each has an address
 * that nobody can guess.
 */
export function secretPages<Subject>(folder: string) {
  const subjects = new Map<string, Subject>()
  return {
    /** Returns the path of a new page about `subject`. */
    add(subject: Subject) {
      const id = randomUUID()
      subjects.set(id, subject)
      return `${folder}/${id}`
    },
    find: (id: string) => subjects.get(id) ?? fail('data.not.found', '数据不存在', 404),
  }
}
