/*
 * Holds the looks of two kinds of modal: the alert with its texts, fields and buttons, and the
 * popup that sticks to an edge of the screen. Values that begin with `$` are names from the theme
 * and mean nothing to React Native, so the styles have to go through `createSheet`.
 */
import {StyleSheet} from 'react-native'
import {createSheet} from '@/kit/theme'

/**
 * Gives only the colour. A line appears where a width is added: `buttons` has one at its top,
 * while a `button` needs `dividerRight` or `dividerBelow` as well.
 */
const line = {borderColor: '#E5E5E5'}

/**
 * `popup` needs one of the four edge styles with it: `bottom` and `top` span the width, `left` and
 * `right` the height.
 */
export const styles = createSheet({
  outer: {justifyContent: 'center', alignItems: 'center', padding: 24},
  alert: {
    flexShrink: 1,
    width: '$modal_alert_container_width',
    borderRadius: '$modal_alert_container_border_radius',
    backgroundColor: '$modal_alert_container_fill',
    overflow: 'hidden',
  },
  header: {
    gap: '$modal_alert_remark_margin_top',
    paddingTop: '$modal_alert_header_margin_top',
    paddingBottom: 20,
    paddingHorizontal: '$modal_alert_header_padding_horizontal',
  },
  title: {
    fontSize: '$modal_alert_title_font_size',
    lineHeight: '$modal_alert_title_line_height',
    color: '$modal_alert_title_font_color',
    fontWeight: 'bold',
    textAlign: 'center',
  },
  about: {fontSize: 14, lineHeight: 20, color: '$modal_alert_title_font_color', textAlign: 'center'},
  remark: {
    fontSize: '$modal_alert_remark_font_size',
    lineHeight: '$modal_alert_remark_line_height',
    color: '$modal_alert_remark_font_color',
    textAlign: 'center',
  },
  input: {
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: 3,
    fontSize: 14,
  },
  buttons: {...line, borderTopWidth: StyleSheet.hairlineWidth},
  button: {
    ...line,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 12,
    paddingHorizontal: 8,
  },
  share: {flex: 1},
  dividerRight: {borderRightWidth: StyleSheet.hairlineWidth},
  dividerBelow: {borderBottomWidth: StyleSheet.hairlineWidth},
  pressed: {backgroundColor: '$button_default_fill_tap', opacity: 0.6},
  buttonText: {flexShrink: 1, fontSize: 16, lineHeight: 20, textAlign: 'center'},
  cancel: {color: '$modal_alert_cancel_font_color'},
  confirm: {color: '$color_link', fontWeight: 'bold'},

  popup: {position: 'absolute', backgroundColor: '#fff'},
  bottom: {bottom: 0, width: '100%'},
  top: {top: 0, width: '100%'},
  left: {left: 0, height: '100%'},
  right: {right: 0, height: '100%'},
  normalWrap: {justifyContent: 'center', alignItems: 'center'},
  close: {justifyContent: 'center', alignItems: 'center', width: 44, height: 44},
  closePressed: {opacity: 0.6},
})
