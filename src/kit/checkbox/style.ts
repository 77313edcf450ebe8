import {createSheet} from '@/kit/theme'

const label = {flexShrink: 1, fontSize: '$checkbox_text_font_size', lineHeight: 20} as const

export const styles = createSheet({
  wrap: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  busy: {opacity: 0.4},
  // The area that can be pressed. It is 44 high, whatever the height of the row.
  reach: {position: 'absolute', top: '50%', right: -12, left: -12, height: 44, marginTop: -22},
  icon: {marginRight: '$checkbox_icon_margin_right'},
  checkedLabel: {...label, color: '$checkbox_checked_text_color'},
  disableLabel: {...label, color: '$checkbox_disabled_text_color'},
  checkedColor: {color: '$color_primary'},
  unCheckedColor: {color: '$checkbox_unChecked_color'},
})
