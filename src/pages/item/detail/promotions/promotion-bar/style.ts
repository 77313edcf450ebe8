/*
 * Styles for the promotion bar, its labels and the entries of its sheet.
 */
import {createStyle} from '@/utils/style'

/**
 * In a line of the bar the label keeps its width, up to 60%, and the description takes the rest. A
 * long description is therefore cut before the label is. Each look pairs a box with a text colour.
 */
export const styles = createStyle({
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  description: {flex: 1, fontSize: 13, lineHeight: 20, color: '$colorText'},

  label: {flexShrink: 0, maxWidth: '60%', alignSelf: 'flex-start', paddingHorizontal: 4, borderRadius: '$radius_sm'},
  labelText: {fontSize: 12, lineHeight: 18},
  mall: {backgroundColor: '$tagRedBg'},
  mallText: {color: '$colorTextRed'},
  shop: {backgroundColor: '$tagYellowBg'},
  shopText: {color: '#A85400'},
  subsidy: {backgroundColor: '#188049'},
  subsidyText: {color: '$white'},

  entry: {gap: 6, marginHorizontal: 12, paddingVertical: 12},
  ruled: {borderTopWidth: 1, borderTopColor: '$colorBackground'},
  full: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  time: {fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: '$colorTextSecondary'},
})
