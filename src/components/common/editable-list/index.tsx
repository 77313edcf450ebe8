import {memo} from 'react'
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import {Checkbox} from '@/kit/checkbox'
import {outOfReach} from '@/kit/out-of-reach'
import {HeldView} from '@/kit/sending'
import {SwipeAction} from '@/kit/swipe-row'
import {t} from '@/services/intl'
import {styles} from './style'
import type {Editing} from './use-editing'

interface RowWithId {
  id: string | number
}

interface Props<Row extends RowWithId> {
  row: Row
  name: string
  /**
   * Draws a card on a white background. It can't be pressed while the list is edited. If this is the same function each
   * time, the row isn't drawn again when the next page loads.
   */
  drawCard: (row: Row) => ReactNode
}

/** A row that can be deleted with a swipe. While the list is edited, it has a checkbox. */
export function EditableRow<Row extends RowWithId>({editing, ...props}: Props<Row> & {editing: Editing<Row>}) {
  const {isEditing, tick, setOpenId, deleteRows} = editing
  const isTicked = editing.isTicked(props.row)
  const isOpen = editing.openId === props.row.id
  return <SwipedRow {...props} {...{isEditing, isTicked, isOpen, tick, setOpenId, deleteRows}} />
}

interface SwipedRowProps<Row extends RowWithId>
  extends Props<Row>, Pick<Editing<Row>, 'isEditing' | 'tick' | 'setOpenId' | 'deleteRows'> {
  isTicked: boolean
  isOpen: boolean
}

const SwipedRow = memo(function SwipedRow<Row extends RowWithId>({row, name, ...props}: SwipedRowProps<Row>) {
  const {isEditing, isTicked, deleteRows} = props
  const tick = () => props.tick(row, !isTicked)
  const remove = {
    text: t('common.action.delete'),
    style: styles.delete,
    textStyle: styles.deleteText,
    onPress: () => void deleteRows([row]),
  }
  return (
    <SwipeAction
      autoClose
      name={name}
      close={!props.isOpen}
      right={[remove]}
      buttonWidth={60}
      style={styles.row}
      onOpen={() => props.setOpenId(row.id)}
    >
      <HeldView style={styles.content}>
        {isEditing && <Checkbox aria-label={name} checked={isTicked} style={styles.box} onChange={tick} />}
        <View style={styles.card} {...outOfReach(isEditing)}>
          {props.drawCard(row)}
        </View>
        {isEditing && <Pressable accessible={false} tabIndex={-1} style={styles.cover} onPress={tick} />}
      </HeldView>
    </SwipeAction>
  )
}) as <Row extends RowWithId>(props: SwipedRowProps<Row>) => ReactNode
