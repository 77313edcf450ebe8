/*
 * Keeps one note per shop in the checkout slot, keyed by shop id. The slot is the field's only
 * state: each edit goes through `writeNote` and comes back as `value`.
 */
import {InputItem} from '@/kit/input-item'
import {Text} from '@/kit/text'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * Both levels are spread, or a note would wipe the other shops' notes and the rest of the slot.
 * Spreading undefined adds nothing, so the first note needs no preparation.
 */
const writeNote = (shopId: number, note: string) =>
  refresh('preOrderCommonData', (now) => ({...now, buyerNotes: {...now?.buyerNotes, [shopId]: note}}))

/** What the buyer wants a shop to know. */
export function NoteRow({shopId, warning}: {shopId: number; warning?: string | null}) {
  const {buyerNotes} = useCommonData().preOrderCommonData ?? {}
  return (
    <>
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
      {!!warning && <Text style={styles.warning}>{warning}</Text>}
    </>
  )
}
