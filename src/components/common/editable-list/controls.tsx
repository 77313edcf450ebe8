import {HeaderButton} from '@/components/common/header/header-button'
import {SelectFooter} from '@/components/common/select-footer'
import {useIsSlow} from '@/hooks/use-is-slow'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import type {Editing} from './use-editing'

interface Props<Row extends {id: string | number}> {
  /** From `useEditing`. */
  editing: Editing<Row>
}

/** In the page's header: begins to edit, and ends it. */
export const EditButton = <Row extends {id: string | number}>({editing: {isEditing, edit}}: Props<Row>) => (
  <HeaderButton
    label={t(isEditing ? 'member.myCollection.complete' : 'member.myCollection.edit')}
    onPress={() => edit(!isEditing)}
  />
)

/** Below the list: deletes what is ticked. */
export function EditFooter<Row extends {id: string | number}>({editing}: Props<Row>) {
  const {rows, tickedRows, isEditing, isDeleting, deleteRows} = editing
  const isSlow = useIsSlow(isDeleting)
  return (
    <>
      {isEditing && rows.length > 0 && (
        <SelectFooter
          count={tickedRows.length}
          isAll={tickedRows.length === rows.length}
          onCheckAll={editing.tickAll}
          onDelete={() => void deleteRows(tickedRows)}
        />
      )}
      <Loading toast visible={isSlow} />
    </>
  )
}
