/*
 * Styles the form's tabs and the right-aligned `forgotten` element. `chosenTab` sets no line
 * height, so laid over `tab` it keeps 28 and the row its height.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  tabs: {flexGrow: 0, marginTop: 16, marginBottom: 8, marginHorizontal: 8, backgroundColor: 'transparent'},
  tabRow: {justifyContent: 'flex-start'},
  tab: {fontSize: 16, lineHeight: 28, color: '$colorIconBase'},
  chosenTab: {fontSize: 20, color: '$colorText'},

  hidden: {display: 'none'},

  forgotten: {alignSelf: 'flex-end', paddingVertical: 12, paddingHorizontal: '$pageMargin'},
  forgottenText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
})
