/*
 * Holds the looks of the viewer, the gallery's container and the single picture. Strings with a
 * `$` refer to theme tokens, some with a sum that is worked out from the token. The close button,
 * the extra button, the page number and the description are positioned absolutely with a `zIndex`,
 * so they lie over the gallery.
 */
import {createSheet} from '@/kit/theme'

// The buttons are 9 larger than the tokens of their marks, so that a thumb hits them.
const corner = {position: 'absolute', zIndex: 1, justifyContent: 'center', alignItems: 'center'} as const

/**
 * Each button grows by 9 and moves out by 4.5, so its mark stays centred where the tokens put it.
 * With a top of 20 and a size of 32, the button spans 15.5 to 56.5, and its centre is still 36.
 * `headerWrap` repeats the close button's top and height to keep the page number level with it, so
 * change them together.
 */
export const styles = createSheet({
  screen: {backgroundColor: '#000'},
  container: {flex: 1},
  picture: {justifyContent: 'center', alignItems: 'center', width: '100%', height: '100%'},
  busy: {position: 'absolute'},
  closeWrap: {
    ...corner,
    top: '$image_viewer_close_wrap_top - 4.5',
    left: '$image_viewer_close_wrap_left - 4.5',
    width: '$image_viewer_close_wrap_size + 9',
    height: '$image_viewer_close_wrap_size + 9',
  },
  operationWrap: {
    ...corner,
    top: '$image_viewer_operation_wrap_top - 4.5',
    right: '$image_viewer_operation_wrap_right - 4.5',
    width: '$image_viewer_operation_wrap_size + 9',
    height: '$image_viewer_operation_wrap_size + 9',
  },
  pressed: {opacity: 0.8},
  headerWrap: {
    position: 'absolute',
    zIndex: 1,
    top: '$image_viewer_close_wrap_top - 4.5',
    alignSelf: 'center',
    justifyContent: 'center',
    height: '$image_viewer_close_wrap_size + 9',
  },
  pageNumText: {
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, .4)',
    fontSize: '$image_viewer_page_num_font_size',
    lineHeight: '$image_viewer_page_num_font_size + 6',
    color: '$image_viewer_page_num_color',
    fontVariant: ['tabular-nums'],
  },
  descWrap: {
    position: 'absolute',
    zIndex: 1,
    right: 0,
    bottom: 0,
    left: 0,
    maxHeight: '33%',
    backgroundColor: 'rgba(0, 0, 0, .6)',
  },
  descContent: {padding: '$image_view_desc_wrap_padding', paddingBottom: '$image_view_desc_wrap_padding_bottom'},
  descText: {
    fontSize: '$image_viewer_desc_font_size',
    lineHeight: '$image_viewer_desc_line_height',
    color: '$image_viewer_desc_text_color',
  },
})
