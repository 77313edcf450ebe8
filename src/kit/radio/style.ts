import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  container: {flexShrink: 1, flexDirection: 'row'},
  wrapper: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$h_spacing_md',
    marginHorizontal: '$radio_wrap_margin_horizontal',
  },
  // The area that can be pressed. It is 44 high, whatever the height of the radio.
  reach: {position: 'absolute', top: '50%', right: -12, left: -12, height: 44, marginTop: -22},
  iconAfter: {flexDirection: 'row-reverse'},
  iconBefore: {flexDirection: 'row'},
  disabledWrapper: {opacity: '$radio_opacity_disabled'},
  radioItemContent: {
    flexShrink: 1,
    fontSize: '$radio_item_font_size',
    lineHeight: 20,
    color: '$radio_item_font_color',
  },
  checkedColor: {color: '$color_primary'},
  unCheckedColor: {color: '$radio_unChecked_color'},

  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 14},
  column: {flexDirection: 'column'},
  option: {minHeight: 44, paddingVertical: 4},

  rowText: {paddingVertical: 8}, // Keeps a second line of text off the dividers.
  rowIconBefore: {marginRight: 12},
  rowIconAfter: {marginLeft: 12},
})
