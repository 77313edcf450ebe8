import {createStyle} from '@/utils/style'

/** The first four are laid over the styles of the kit's `SearchBar`. */
export const styles = createStyle({
  wrapper: {height: 44, paddingVertical: 5, paddingHorizontal: '$pageMargin', backgroundColor: '$white'},
  inputWrapper: {paddingLeft: 12, paddingRight: 0, borderRadius: 16, backgroundColor: '$colorBackground'},
  reach: {top: -5, bottom: -5},
  input: {height: 34, paddingRight: 30, fontSize: 14, color: '$colorText'},

  row: {flexDirection: 'row', backgroundColor: '$white'},
  header: {paddingTop: '$safeTopInset'},
  betweenButtons: {flex: 1, paddingHorizontal: 0},
  besideArrow: {flex: 1, paddingHorizontal: 0, marginRight: '$pageMargin'},
  besideWord: {flex: 1, paddingHorizontal: 0, marginLeft: '$pageMargin'},
})
