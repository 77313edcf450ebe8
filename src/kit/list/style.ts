/*
 * Holds the styles of lists and their rows. Strings that begin with `$` name a value of the theme
 * instead of giving one. Several entries are meant to be laid over another one, so their effect
 * depends on the order in which a component combines them.
 */
import {StyleSheet} from 'react-native'
import {createSheet} from '@/kit/theme'

/**
 * Header and footer share this object, so a change here reaches both.
 */
const edge = {
  paddingHorizontal: '$list_item_h_spacing',
  paddingVertical: '$v_spacing_sm',
  fontSize: '$list_font_size_base',
  lineHeight: 16,
  color: '$list_header_footer_font_color',
  backgroundColor: '$fill_body',
} as const

/**
 * `top` and `bottom` are looked up by the value of the `align` prop, so their names must match it.
 * They come after `Line` and replace its centring. `emptyArrow` is 16 wide like the default arrow
 * icon and is combined with the margin of `Arrow`, which makes the free place as wide as a real
 * arrow.
 */
export const styles = createSheet({
  Header: edge,
  Footer: edge,
  // The rows have backgrounds of their own, which would cover rounded corners without `overflow`.
  Body: {backgroundColor: '$fill_base', overflow: 'hidden'},

  underlayColor: {backgroundColor: '$fill_tap'},
  pressed: {opacity: 0.5},
  Item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: '$list_item_height',
    paddingLeft: '$list_item_h_spacing',
  },
  Thumb: {
    width: '$list_item_thumb_width',
    height: '$list_item_thumb_height',
    marginVertical: '$v_spacing_xs',
    marginRight: '$list_item_h_spacing',
    borderRadius: '$list_item_thumb_border_radius',
  },
  multipleThumb: {width: '$icon_size_lg', height: '$icon_size_lg'},

  // The line is as high as the row, so that the divider lies at the row's lower edge.
  Line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingRight: '$list_item_h_spacing',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#f3f3f5',
  },
  multipleLine: {paddingVertical: '$v_spacing_md'},
  top: {alignItems: 'flex-start'},
  bottom: {alignItems: 'flex-end'},
  column: {flex: 1},
  Content: {fontSize: '$list_item_font_size_head', lineHeight: 20, color: '$color_text_base'},
  Extra: {
    maxWidth: '20%',
    marginLeft: 24,
    fontSize: '$list_item_font_size_head',
    lineHeight: 20,
    color: '$list_item_brief_font_color',
    textAlign: 'right',
  },
  emptyArrow: {width: 16},
  Arrow: {marginLeft: '$h_spacing_md', color: '$list_item_arrow_fill'},

  Brief: {minHeight: '$font_size_icontext'},
  BriefText: {fontSize: '$list_item_brief_font_size', lineHeight: 20, color: '$list_item_brief_font_color'},
})
