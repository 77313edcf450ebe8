/*
 * Draws the controls around an editable list: a button that starts and ends editing, and a bar
 * that ticks all rows or deletes the ticked ones. Both keep no state and work on the `editing`
 * object from `useEditing`, so they need the same one as the rows.
 */
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {HeaderButton} from '@/components/common/header/header-button'
import {Checkbox} from '@/kit/checkbox'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {styles} from './style'
import type {Editing} from './use-editing'

interface Props<Row extends {id: string | number}> {
  editing: Editing<Row>
}

export const EditButton = <Row extends {id: string | number}>({editing: {isEditing, edit}}: Props<Row>) => (
  <HeaderButton
    label={t(isEditing ? 'common.action.complete' : 'common.action.edit')}
    onPress={() => edit(!isEditing)}
  />
)

export function EditFooter<Row extends {id: string | number}>({editing}: Props<Row>) {
  const {rows, tickedRows, isEditing, isDeleting, deleteRows, tickAll} = editing
  // Equal to the number of rows, it also checks the "select all" box, even if each row was ticked
  // by hand. An empty list would match as well (0 and 0), but then the bar is hidden. The loading
  // toast stands outside that condition, since a swipe deletes without editing.
  const count = tickedRows.length
  return (
    <>
      {isEditing && rows.length > 0 && (
        <BottomBar
          summary={
            <Checkbox checked={count === rows.length} onChange={(isOn) => tickAll(isOn)}>
              {t('common.selectFooter.selectAll')}
            </Checkbox>
          }
        >
          <BarButton
            type="secondary"
            disabled={!count}
            style={count > 0 && styles.deleteTicked}
            textStyle={count > 0 && styles.deleteTickedText}
            onPress={() => void deleteRows(tickedRows)}
          >
            {t('common.selectFooter.delete', {dataLength: count})}
          </BarButton>
        </BottomBar>
      )}
      <Loading toast visible={isDeleting} />
    </>
  )
}
