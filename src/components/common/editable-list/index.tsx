import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import {Checkbox} from '@/kit/checkbox'
import {outOfReach} from '@/kit/out-of-reach'
import {HeldView} from '@/kit/sending'
import {SwipeAction} from '@/kit/swipe-row'
import {t} from '@/services/intl'
import {styles} from './style'
import type {Editing} from './use-editing'

interface Props<Row extends {id: string | number}> {
  editing: Editing<Row>
  row: Row
  name: string
  /** A card on a white background. It can't be pressed while the list is edited. */
  children: ReactNode
}

/** A row that can be deleted with a swipe. While the list is edited, it has a checkbox. */
export function EditableRow<Row extends {id: string | number}>({editing, row, name, children}: Props<Row>) {
  const {isEditing, openId, setOpenId, deleteRows} = editing
  const isTicked = editing.isTicked(row)
  const tick = () => editing.tick(row, !isTicked)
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
      close={openId !== row.id}
      right={[remove]}
      buttonWidth={60}
      style={styles.row}
      onOpen={() => setOpenId(row.id)}
    >
      <HeldView style={styles.content}>
        {isEditing && <Checkbox aria-label={name} checked={isTicked} style={styles.box} onChange={tick} />}
        <View style={styles.card} {...outOfReach(isEditing)}>
          {children}
        </View>
        {isEditing && <Pressable accessible={false} tabIndex={-1} style={styles.cover} onPress={tick} />}
      </HeldView>
    </SwipeAction>
  )
}
