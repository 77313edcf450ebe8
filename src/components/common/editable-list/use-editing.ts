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
 * Lets the user delete rows of `usePagination`, one with a swipe or several that are ticked. `remove` deletes them at
 * the backend and shows a message. Draw the returned `list` with an `EditableRow` for each row.
 */
export function useEditing<Row extends {id: Id}, List extends Paged<Row>>(
  given: List & Paged<Row>,
  remove: (rows: readonly Row[]) => Promise<unknown>,
) {
  const [isEditing, setEditing] = useState(false)
  /** "all" also ticks the rows of pages that load later. */
  const [ticked, setTicked] = useState<readonly Id[] | 'all'>([])
  const [openId, setOpenId] = useState<Id>()

  // Deleted rows disappear at once, before the list has loaded again.
  const [deleted, setDeleted] = useState<readonly Row[]>([])
  const isThere = (row: Row) => !deleted.includes(row)
  const rows = given.rows.every(isThere) ? given.rows : given.rows.filter(isThere)

  function edit(isOn: boolean) {
    setEditing(isOn)
    setTicked([])
    setOpenId(undefined) // A row that is swiped aside would hide its checkbox.
  }
  // Another filter brings other rows, so editing ends.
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

  const tick = usePersistFn(({id}: Row, isOn: boolean) =>
    setTicked(isOn ? [...getTicked(), id] : getTicked().filter((other) => other !== id)),
  )

  const editing = {
    rows,
    isEditing,
    edit,
    isTicked,
    tickedRows: rows.filter(isTicked),
    tick,
    tickAll: (isOn: boolean) => setTicked(isOn ? 'all' : []),
    /** The row whose delete button is showing. */
    openId,
    setOpenId,
    deleteRows,
    isDeleting,
  }
  // When the user has deleted all loaded rows, the backend may still have more. So the list isn't shown as empty yet.
  const shownArgs = given.rows.length && !rows.length ? undefined : given.shownArgs
  return {editing, list: {...given, rows, shownArgs}}
}

export type Editing<Row extends {id: Id}> = ReturnType<typeof useEditing<Row, Paged<Row>>>['editing']
