/*
 * Styles for the question and for the spinner shown while the code is checked.
 */
import {createStyle} from '@/utils/style'

/**
 * The warning's 88 are four lines of 22. The buttons have a radius of half their height, 22 of 44,
 * which makes their ends round, and no vertical padding, so the text fits into the fixed height.
 */
export const styles = createStyle({
  busy: {flex: 1},
  page: {paddingHorizontal: 12, paddingBottom: 24},
  picture: {alignSelf: 'center', width: 80, height: 70, marginTop: 64},
  question: {
    marginTop: 16,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '500',
    color: '$colorText',
    textAlign: 'center',
  },
  account: {marginTop: 4, fontSize: 14, lineHeight: 20, color: '$colorTextSecondary', textAlign: 'center'},
  warning: {
    minHeight: 88, // The buttons below must not move when another text comes.
    marginTop: 24,
    marginBottom: 8,
    paddingHorizontal: 12,
    fontSize: 14,
    lineHeight: 22,
    color: '$colorText',
    textAlign: 'center',
  },
  button: {height: 44, marginTop: 16, paddingVertical: 0, borderRadius: 22},
  confirm: {fontSize: 16, lineHeight: 20},
  cancel: {fontSize: 16, lineHeight: 20, color: '$colorTextSecondary'},
})
