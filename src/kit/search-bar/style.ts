/*
 * Styles the search bar, its field and its buttons. The row stretches its children, so the cancel
 * button is as high as the field and centres its text in that height. The clear button lies over
 * the right end of the field and takes no room in the row, so only the input's right padding keeps
 * room for it.
 */
import {createSheet} from '@/kit/theme'

/**
 * The reach styles are absolute, so they widen the area for presses without moving anything.
 * Around the clear icon, which is 16 high, 14 above and 14 below make 44.
 */
export const styles = createSheet({
  wrapper: {
    flexDirection: 'row',
    alignItems: 'stretch',
    paddingHorizontal: '$search_bar_padding_horizontal',
    paddingVertical: '$search_bar_padding_vertical',
    backgroundColor: '#fff',
  },
  inputWrapper: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: '$search_bar_item_padding',
    borderRadius: '$search_bar_input_border_radius',
    backgroundColor: '$fill_grey',
  },
  // The area that can be pressed. It reaches a little above and below the field.
  reach: {position: 'absolute', top: -8, right: 0, bottom: -8, left: 0},
  searchIcon: {marginRight: '$search_bar_item_padding'},
  input: {
    flex: 1,
    minWidth: 0,
    height: '$search_bar_input_height',
    paddingVertical: 0,
    paddingLeft: 0,
    paddingRight: '$search_bar_input_padding_right',
    fontSize: '$search_bar_font_size',
    color: '$search_bar_color',
    textAlign: 'left',
    backgroundColor: 'transparent',
    outlineStyle: 'solid', // The browser's default outline ignores `outlineWidth`.
    outlineWidth: 0,
  },
  clearIcon: {position: 'absolute', right: '$search_bar_item_padding', zIndex: 10},
  clearReach: {position: 'absolute', top: -14, right: -12, bottom: -14, left: -14},
  cancelTextContainer: {justifyContent: 'center', marginLeft: '$search_bar_item_padding'},
  cancelReach: {position: 'absolute', top: -8, right: -12, bottom: -8, left: -12},
  cancelText: {fontSize: '$search_bar_font_size', lineHeight: 20, color: '$search_bar_color'},
  pressed: {opacity: 0.8},
})
