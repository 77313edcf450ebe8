/*
 * Lays out an insurance payment page: payee row, shares, account choice, mark and amount due. The
 * payee's texts are white, but no background is set here, so they need a darker ground behind
 * them. `chosen` and `chosenText` hold only colours and must be laid over `choice` and
 * `choiceText`, which bring the size and the border width.
 */
import {createStyle} from '@/utils/style'

/**
 * Shared by `cash`, `chosen`, `chosenText` and `amount`, so a change here recolours them together.
 */
const BRIGHT_BLUE = '#0066FF'

/**
 * `due` and `amount` differ in font size, 14 and 22, but share a line height of 28.
 */
export const styles = createStyle({
  payee: {flexDirection: 'row', alignItems: 'center', gap: 12},
  payeeTexts: {flex: 1, gap: 4},
  payeeLabel: {fontSize: 13, lineHeight: 18, color: '$white'},
  payeeName: {fontSize: 18, lineHeight: 26, fontWeight: '500', color: '$white'},
  info: {width: 44, height: 44},

  // As high as the four rows in whose place it stands.
  failed: {minHeight: 116},
  cash: {fontWeight: 'bold', color: BRIGHT_BLUE},
  divider: {flexDirection: 'row', alignItems: 'center', gap: 8},
  dashes: {flex: 1, height: 1, borderWidth: 1, borderStyle: 'dashed', borderColor: '$colorBorder'},
  notCovered: {flexShrink: 1, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},

  choices: {flexDirection: 'row', gap: 12},
  choice: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#F6F5F5',
    borderRadius: '$radius_common',
    backgroundColor: '#F6F5F5',
  },
  chosen: {borderColor: BRIGHT_BLUE, backgroundColor: '#E0ECFD'},
  choiceText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  chosenText: {color: BRIGHT_BLUE},

  mark: {marginTop: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6},
  logo: {width: 20, height: 20},
  markText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},

  due: {fontSize: 14, lineHeight: 28, color: '$colorText'},
  amount: {fontSize: 22, lineHeight: 28, fontWeight: 'bold', color: BRIGHT_BLUE, fontVariant: ['tabular-nums']},
  withFreight: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
})
