/*
 * Holds the look of the deletion notice: one sheet for the page's own views and texts, and one
 * that goes to the checkbox as its `styles`.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  head: {alignItems: 'center', paddingTop: 32, paddingBottom: 24, paddingHorizontal: 24, gap: 12},
  icon: {color: '$colorTextRed'},
  whose: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: '$colorText', textAlign: 'center'},
  warning: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$primaryDeep'},
  loss: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  consent: {marginTop: 16, marginHorizontal: '$pageMargin'},
  // Aligns the link with the text beside the checkbox.
  terms: {alignSelf: 'flex-start', marginLeft: 30, paddingVertical: 12},
  termsText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
})

/**
 * The key belongs to the checkbox, so it can't be renamed here. Size and line height equal those
 * of `termsText`.
 */
export const checkbox = createStyle({checkedLabel: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'}})
