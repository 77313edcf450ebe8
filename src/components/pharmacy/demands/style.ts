/*
 * Holds the looks of the demand list, its cards, their lines and their buttons. `colours` holds
 * the theme's values themselves, as the card puts them into an inline style.
 */
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

/** The colour of each status. All others are grey. */
export const colours: Record<string, string | undefined> = {
  WAITING_ORDER: themes.$colorTextAmber,
  WAITING_AUDIT: themes.$colorTextAmber,
  AUDIT_REJECT: themes.$colorTextRed,
}

/**
 * In `amounts`, the automatic top margin pushes price and quantity to the bottom of the column,
 * level with the picture's lower edge when the texts are short.
 */
export const styles = createStyle({
  notice: {paddingTop: '$cardGap', paddingHorizontal: 24, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  status: {flexShrink: 0, fontSize: 13, lineHeight: 22, color: '$colorTextSecondary'},
  facade: {gap: 12},
  line: {flexDirection: 'row', gap: 8},
  facts: {flex: 1, gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  amounts: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: 'auto'},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},

  actions: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8},
  button: {paddingHorizontal: 12},
  buttonText: {fontSize: 13},
})
