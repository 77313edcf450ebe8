import {InputItem} from '@/kit/input-item'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'

/** In place: no page shows it, and a new slot would redraw the whole checkout for each letter. */
function writeNote(shopId: number, note: string) {
  const slot = getCommonData().preOrderCommonData
  if (slot) slot.buyerNotes = {...slot.buyerNotes, [shopId]: note}
}

/** What the buyer wants a shop to know. */
export const NoteRow = ({shopId, warning}: {shopId: number; warning?: string | null}) => (
  <>
    <InputItem
      maxLength={45}
      placeholder={t('trade.preorder.form.notePlaceholder')}
      defaultValue={getCommonData().preOrderCommonData?.buyerNotes?.[shopId]}
      style={styles.noteField}
      styles={{label: styles.noteLabel}}
      onChange={(note) => writeNote(shopId, note)}
    >
      {t('trade.preorder.table.noteLabel')}
    </InputItem>
    {!!warning && <Text style={styles.warning}>{warning}</Text>}
  </>
)
