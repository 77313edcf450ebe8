/*
 * Styles shared by the parts of the cashier: the amount, the countdown, the rows of channels and
 * the sheet with the code.
 */
import {createStyle} from '@/utils/style'

/**
 * A `channel` is at least 44 high to be easy to press, but its negative margins let it take up
 * only 32 in the section. `tabular-nums` keeps the countdown from shifting as its digits change.
 */
export const styles = createStyle({
  amount: {alignItems: 'center', gap: 4, paddingTop: 40, paddingBottom: 12, paddingHorizontal: '$pageMargin'},
  timeLeft: {
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '$colorTextAmber',
    fontVariant: ['tabular-nums'],
  },
  channel: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginVertical: -6},
  // Keeps the names in one column, even in a row without an icon.
  channelIcon: {minWidth: 24},
  channelText: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  scanIcon: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#439dd8',
  },
  scanPanel: {width: 300, minHeight: 400, overflow: 'hidden', borderRadius: 10, backgroundColor: '$white'},
  scanCode: {alignItems: 'center', flex: 1, paddingVertical: 12},
  scanFoot: {minHeight: 80, justifyContent: 'center', gap: 6, padding: 12, backgroundColor: '#f6f4f5'},
  scanRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
})
