import {useState} from 'react'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSendEach} from '@/hooks/use-send-once'

type Id = string | number

interface Paged<Row> {
  rows: readonly Row[]
  shownArgs: object | undefined
  isOutdated: boolean
  refresh(): void
}

const idsOf = (rows: readonly {id: Id}[]) => rows.map(({id}) => id).join()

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
  const [deleted, setDeleted] = useState<readonly Row[]>([])
  const isThere = (row: Row) => !deleted.includes(row)
  const rows = given.rows.every(isThere) ? given.rows : given.rows.filter(isThere)

  /** Nothing is ticked afterwards. */
  function edit(isOn: boolean) {
    setEditing(isOn)
    setTicked([])
    setOpenId(undefined) // a row that is pushed aside hides its box
  }
  // What comes for other filters is edited anew.
  if (given.isOutdated && (isEditing || openId !== undefined)) edit(false)

  const isTicked = ({id}: Row) => ticked === 'all' || ticked.includes(id)
  const getTicked = () => (ticked === 'all' ? rows.map(({id}) => id) : ticked)

  const forget = usePersistFn((targets: readonly Row[]) => {
    setTicked(getTicked().filter((id) => !targets.some((row) => row.id === id)))
    setDeleted([...deleted, ...targets])
    given.refresh()
  })
  const [deleteRows, isDeleting] = useSendEach(idsOf, async (targets: readonly Row[]) => {
    await remove(targets)
    forget(targets)
  })

  const editing = {
    rows,
    isEditing,
    edit,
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
  const shownArgs = given.rows.length && !rows.length ? undefined : given.shownArgs
  return {editing, list: {...given, rows, shownArgs}}
}

export type Editing<Row extends {id: Id}> = ReturnType<typeof useEditing<Row, Paged<Row>>>['editing']
