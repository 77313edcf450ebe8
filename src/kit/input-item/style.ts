/*
 * Holds the styles that the row, the text area and the clear button share. The components pass the
 * sheet through `themed` with the caller's overrides, except the clear button, which reads it
 * directly. Several sizes depend on each other, so change them together.
 */
import {createSheet} from '@/kit/theme'

/**
 * Common to both forms of the field. Each adds its own height or line height.
 */
const typed = {
  padding: 0,
  fontSize: '$input_item_input_font_size',
  color: '$input_item_input_color',
  textAlign: 'left',
  backgroundColor: '$input_item_input_background_color',
} as const

/**
 * A line of `inputArea` is 24 high, and two other numbers rest on that: `maxHeight` in `copy` is
 * ten lines, 10 × 24 = 240, and the text area reckons its height as 24 for each row.
 * `clearIconWrap` is 24 high, but its margins of -2 make it count as 20 in the row, the line
 * height of `unit`. `hintReach` stops 4 before the right edge because `hint` has a margin of 20
 * there, which leaves 16 beyond the icon, as on the left.
 */
export const styles = createSheet({
  inputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: '$input_item_container_padding',
    backgroundColor: '#fff',
  },
  inputExtraContainer: {flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: '40%'},
  areaContainer: {
    padding: '$input_item_container_padding',
    backgroundColor: '$input_item_container_background_color',
  },
  label: {
    flexShrink: 1,
    marginRight: '$input_item_label_margin_right',
    fontSize: '$input_item_label_font_size',
    lineHeight: 20,
    color: '$input_item_label_color',
  },
  labelVertical: {marginRight: 0, marginBottom: '$input_item_label_margin_right / 2'},
  errorLabel: {color: '$input_item_label_color_error'},
  labelRow: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},

  inputText: {...typed, flex: 1, height: '$input_item_input_height'},
  inputArea: {...typed, lineHeight: 24, textAlignVertical: 'top'},
  right: {textAlign: 'right'},
  unit: {marginLeft: 4, fontSize: '$input_item_input_font_size', lineHeight: 20, color: '$input_item_input_color'},
  disabled: {color: '#6E6E6E'},
  besideClear: {paddingRight: 20},
  underline: {borderBottomWidth: 1, borderBottomColor: '#DDDDDD'},

  // A field with `autoHeight` lies on an invisible copy of its text, from which it gets its height. From ten lines on,
  // the field scrolls.
  copy: {minHeight: 44, maxHeight: 240, opacity: 0, overflow: 'hidden'},
  onCopy: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},

  // The negative margins keep the line from growing when the button appears.
  clearIconWrap: {alignItems: 'center', justifyContent: 'center', width: 24, height: 24, marginVertical: -2},
  clearIcon: {position: 'absolute', top: 5, right: 2, zIndex: 1},
  reach: {position: 'absolute', top: -10, right: -10, bottom: -10, left: -10},
  pressed: {opacity: 0.8},

  countText: {
    position: 'absolute',
    right: '$input_item_count_text_right',
    bottom: '$input_item_count_text_bottom',
    fontSize: '$input_item_count_text_font_size',
    lineHeight: '$input_item_count_text_line_height',
    color: '$input_item_count_text_color',
  },
  besideHint: {marginRight: 4},
  hint: {marginRight: 20},
  hintText: {flex: 1, fontSize: '$font_size_base', lineHeight: 20, color: '$color_text_base'},
  hintReach: {position: 'absolute', top: -16, right: 4, bottom: -16, left: -16},
})
