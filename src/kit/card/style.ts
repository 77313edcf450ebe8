/*
 * Defines the look of the card and its parts, mostly through $ names of theme values. The
 * components read the sheet through themed, together with the caller's overrides.
 */
import {createSheet} from '@/kit/theme'

/**
 * cardColumnWrap is a partial style for use on top of cardWrap, whose horizontal padding and
 * background stay. In the header, the left side takes the room that headerExtra leaves, and
 * headerExtra stops at half of the width, so a long extra can't push the title out.
 */
export const styles = createSheet({
  cardWrap: {
    paddingVertical: '$card_padding_vertical',
    paddingHorizontal: '$card_padding_horizontal',
    borderRadius: '$card_border_radius',
    backgroundColor: '$card_background_color',
  },
  cardColumnWrap: {paddingVertical: 0, borderRadius: 0},
  headerWrap: {flexDirection: 'row', alignItems: 'center', paddingBottom: '$card_header_padding_bottom'},
  headerLeftWrap: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  headerImage: {
    width: '$card_header_image_size',
    height: '$card_header_image_size',
    marginRight: '$card_header_image_margin_right',
    borderRadius: '$card_header_image_border_radius',
  },
  headerTitle: {
    flex: 1,
    fontSize: '$card_header_font_size',
    lineHeight: '$card_header_font_size + 7',
    color: '$card_header_title_color',
  },
  headerExtra: {
    maxWidth: '50%',
    marginLeft: 8,
    fontSize: '$card_header_font_size',
    lineHeight: '$card_header_font_size + 7',
    color: '$card_color',
    textAlign: 'right',
  },
  bodyWrap: {
    flexGrow: 1,
    minHeight: '$card_body_min_height',
    marginBottom: '$card_body_margin_bottom',
    borderColor: '$card_body_border_color',
  },
  footerWrap: {flexDirection: 'row'},
  footerContent: {
    flex: 1,
    fontSize: '$card_footer_font_size',
    lineHeight: '$card_footer_font_size + 6',
    color: '$card_color',
  },
  footerExtra: {
    marginLeft: 8,
    fontSize: '$card_footer_font_size',
    lineHeight: '$card_footer_font_size + 6',
    color: '$card_color',
    textAlign: 'right',
  },
})
