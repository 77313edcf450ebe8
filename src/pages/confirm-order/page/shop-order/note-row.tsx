/*
 * Edits the buyer's note to one shop, which is kept in the slot under the shop's id.
 */
import {InputItem} from '@/kit/input-item'
import {t} from '@/services/intl'
import {getSlot, useSlot, writeSlot} from '../slot'
import {styles} from './style'

/**
 * Copies the notes as they are at the time of the call, so that the other shops' notes survive.
 */
const writeNote = (shopId: number, note: string) => writeSlot({buyerNotes: {...getSlot().buyerNotes, [shopId]: note}})

export function NoteRow({shopId}: {shopId: number}) {
  const {buyerNotes} = useSlot()
  return (
    <InputItem
      maxLength={45}
      placeholder={t('trade.preorder.form.notePlaceholder')}
      value={buyerNotes?.[shopId] ?? ''}
      style={styles.noteField}
      styles={{label: styles.noteLabel}}
      onChange={(note) => void writeNote(shopId, note)}
    >
      {t('trade.preorder.table.noteLabel')}
    </InputItem>
  )
}
