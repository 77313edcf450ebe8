/*
 * Holds two sheets of styles: one for the card that can be bound, the other for the bar, the list
 * of old cards and the profile dialog.
 */
import {createStyle} from '@/utils/style'

/**
 * `names` takes the width that the picture and the button leave, so a long merchant name wraps
 * instead of pushing the button out.
 */
export const bindStyles = createStyle({
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  picture: {borderRadius: '$radius_common'},
  names: {flex: 1, gap: 2},
  merchant: {fontSize: 15, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  number: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  bound: {fontSize: 13, lineHeight: 18, color: '$colorTextAmber'},
  button: {width: 76, height: 32},
})

/**
 * In `inviteCode`, `minWidth: 0` lets the input shrink beside a long label.
 */
export const styles = createStyle({
  invite: {alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center'},
  inviteLabel: {fontSize: 13, lineHeight: 20, color: '$colorText'},
  inviteCode: {flex: 1, minWidth: 0, height: 44, padding: 0, paddingLeft: 4, fontSize: 13, color: '$colorText'},
  oldCards: {paddingBottom: '$pageMargin'},
  grey: {backgroundColor: '$colorBackground'},
  profile: {alignSelf: 'stretch', gap: 12, marginTop: 16},
  save: {height: 44, marginHorizontal: 20, marginBottom: 20},
  question: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32},
  questionText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
