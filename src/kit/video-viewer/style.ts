/*
 * Lays the viewer out as a column: the header has a height of its own, the items take the room
 * that is left through `flex: 1`, and the description sits beneath. The measured height of the
 * items sizes the pictures and videos, so a change to the header or the description resizes those
 * too. The close button's padding of 11 is offset by a margin of -11, which enlarges the area to
 * press without moving the icon.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  modal: {width: '100%', height: '100%'},
  container: {flex: 1, backgroundColor: '$video_viewer_container_background_color'},
  headerWrap: {
    height: '$video_viewer_head_wrap_height',
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeWrap: {position: 'absolute', left: '$video_viewer_close_wrap_left'},
  close: {padding: 11, margin: -11},
  pressed: {opacity: 0.8},
  pageNumText: {
    fontSize: '$video_viewer_page_num_font_size',
    lineHeight: '$video_viewer_page_num_font_size * 1.5',
    color: '#FFFFFF',
    textAlign: 'center',
  },
  items: {flex: 1},
  picture: {width: '100%'},
  descWrap: {
    marginBottom: '$video_viewer_desc_wrap_bottom',
    paddingHorizontal: '$video_viewer_desc_wrap_padding_horizontal',
    paddingTop: '$video_viewer_desc_wrap_padding_top',
    paddingBottom: '$video_viewer_desc_wrap_padding_bottom',
  },
  descText: {
    fontSize: '$video_viewer_desc_font_size',
    lineHeight: '$video_viewer_desc_font_size * 1.5',
    color: '$video_viewer_desc_text_color',
  },
})
