/*
 * Styles for the account page's sign-out button, its text, and the fixed height of the language
 * sheet.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  signOut: {
    height: 50,
    marginTop: 16,
    marginHorizontal: '$pageMargin',
    paddingVertical: 0,
    borderWidth: 0,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  signOutText: {fontSize: 15, lineHeight: 22, color: '$colorText'},
  languages: {height: 275},
})
