/*
 * Styles for the dialog that asks for consent again. `agree`, `waiting` and `agreeText` hold only
 * what differs from the base styles, so they must come after them in a style array.
 */
import {createStyle} from '@/utils/style'

/**
 * The button's radius of 22 is half its minimum height of 44, which makes its ends round. Two
 * lines of text still fit: 2 × 18 plus the borders is 38.
 */
export const styles = createStyle({
  box: {width: 270, padding: 20, borderRadius: '$radius_common', backgroundColor: '$white'},
  title: {fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: '$colorText', textAlign: 'center'},
  text: {marginTop: 12, fontSize: 14, lineHeight: 22, color: '$gray'},
  link: {color: '$primaryDeep'},
  buttons: {flexDirection: 'row', gap: 10, marginTop: 20},
  button: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: 22,
  },
  agree: {borderColor: '$primaryFill', backgroundColor: '$primaryFill'},
  waiting: {opacity: 0.6},
  buttonText: {fontSize: 14, lineHeight: 18, color: '$gray', textAlign: 'center'},
  agreeText: {fontWeight: '600', color: '$white'},
})
