/*
 * Styles for the action sheet. Each row draws a hairline above itself, and `first` takes it away
 * where no row or title stands directly above, as after `gap`, the band that sets the cancel row
 * apart.
 */
import {StyleSheet} from 'react-native'
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: '$action_sheet_border_radius',
    borderTopRightRadius: '$action_sheet_border_radius',
  },
  title: {paddingVertical: 14, fontSize: 14, lineHeight: 20, color: '$color_text_caption', textAlign: 'center'},
  action: {
    justifyContent: 'center',
    alignItems: 'center',
    minHeight: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '$border_color_base',
  },
  first: {borderTopWidth: 0},
  pressed: {backgroundColor: '$button_default_fill_tap'},
  text: {fontSize: 16, lineHeight: 24, color: '$action_sheet_operated_font_color'},
  gap: {height: 8, backgroundColor: '$fill_body'},
})
