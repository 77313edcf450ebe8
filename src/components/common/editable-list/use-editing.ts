import {useState} from 'react'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSendOnce} from '@/hooks/use-send-once'

type Id = string | number

interface Paged<Row> {
  rows: readonly Row[]
  result: object
  shownArgs: object | undefined
  reload(): void
}

/**
 * Lets the rows of `usePagination` be deleted: one by a swipe, or several that are ticked. `remove` sends them to the
 * backend, and then says that it is done. The page draws the list that this gives back, of `EditableRow`s.
 */
export function useEditing<Row extends {id: Id}, List extends Paged<Row>>(
  given: List & Paged<Row>,
  remove: (rows: readonly Row[]) => Promise<unknown>,
) {
  const [isEditing, setEditing] = useState(false)
  /** "all" ticks the rows of later pages too. */
  const [ticked, setTicked] = useState<readonly Id[] | 'all'>([])
  const [openId, setOpenId] = useState<Id>()

  // What was deleted goes at once, not only when the rows have come anew.
  const [deleted, setDeleted] = useState<{from?: object; ids: readonly Id[]}>({ids: []})
  const gone = deleted.from === given.result ? deleted.ids : []
  const rows = gone.length ? given.rows.filter(({id}) => !gone.includes(id)) : given.rows

  const isTicked = ({id}: Row) => ticked === 'all' || ticked.includes(id)
  const getTicked = () => (ticked === 'all' ? rows.map(({id}) => id) : ticked)

  const forget = usePersistFn((ids: readonly Id[]) => {
    setTicked(getTicked().filter((id) => !ids.includes(id)))
    setDeleted({from: given.result, ids: [...gone, ...ids]})
    given.reload()
  })
  const [deleteRows, isDeleting] = useSendOnce(async (targets: readonly Row[]) => {
    await remove(targets)
    forget(targets.map(({id}) => id))
  })

  const editing = {
    rows,
    isEditing,
    /** Nothing is ticked afterwards. */
    edit(isOn: boolean) {
      setEditing(isOn)
      setTicked([])
      setOpenId(undefined) // a row that is pushed aside hides its box
    },
    isTicked,
    tickedRows: rows.filter(isTicked),
    tick: ({id}: Row, isOn: boolean) =>
      setTicked(isOn ? [...getTicked(), id] : getTicked().filter((other) => other !== id)),
    tickAll: (isOn: boolean) => setTicked(isOn ? 'all' : []),
    /** Of the row whose button shows. */
    openId,
    setOpenId,
    deleteRows,
    isDeleting,
  }
  // When all rows have gone, more may come in their place: so the list isn't known to be empty.
  const shownArgs = gone.length && !rows.length ? undefined : given.shownArgs
  return {editing, list: {...given, rows, shownArgs}}
}

export type Editing<Row extends {id: Id}> = ReturnType<typeof useEditing<Row, Paged<Row>>>['editing']
