/*
 * Holds the looks that the grid and its tiles share. Values with `$` name entries of the theme,
 * and callers can override single styles through `styles`.
 */
import {createSheet} from '@/kit/theme'

const centred = {justifyContent: 'center', alignItems: 'center'} as const

/**
 * The height follows the width, so overriding the width alone, say with 96, keeps the square.
 * `maxWidth` stops it from outgrowing a narrow tile.
 */
const square = {width: '$image_picker_image_size', maxWidth: '100%', aspectRatio: 1} as const

/**
 * The box of the close icon is 36 wide with a padding of 4, which leaves 28 for an icon of at most
 * 24 by default.
 */
export const styles = createSheet({
  container: {flexDirection: 'row', flexWrap: 'wrap', padding: '$image_picker_container_padding'},
  imageWrap: {padding: '$image_picker_image_wrap_padding'},
  pressed: {opacity: 0.8},
  image: {...square, borderRadius: '$image_picker_image_border_radius'},
  picture: {flex: 1, overflow: 'hidden'},
  whole: {width: '100%', height: '100%'},
  cover: {
    ...centred,
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    gap: 4,
    backgroundColor: 'rgba(0, 0, 0, .5)',
  },
  coverText: {fontSize: 12, lineHeight: 16, color: '$color_text_base_inverse'},
  closeIconWrap: {
    position: 'absolute',
    top: '$image_picker_close_icon_wrap_top - 8',
    right: '$image_picker_close_icon_wrap_right - 8',
    alignItems: 'flex-end',
    width: 36,
    height: 36,
    padding: 4,
  },
  uploadIconWrap: {
    ...square,
    ...centred,
    borderRadius: '$image_picker_upload_icon_wrap_border_radius',
    backgroundColor: '$image_picker_upload_icon_wrap_bg_color',
  },
})
