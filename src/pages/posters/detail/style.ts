/*
 * Sets the look of the poster page and the size its picture starts with. The height is one and a
 * half times the width, so a width of 300 gives 450.
 */
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const width = columnWidth(1, 24)

/** Most posters have this shape. It keeps the place until the picture has loaded. */
export const PICTURE = {width, height: width * 1.5}

/**
 * The copy button lays plain over button, and plainText over buttonText. The later style wins,
 * which turns the blue fill white and the white letters blue.
 */
export const styles = createStyle({
  page: {backgroundColor: '$white'},
  body: {padding: '$pageMargin'},
  label: {marginTop: 12, fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  words: {marginTop: 4, fontSize: 15, lineHeight: 24, color: '$colorText'},
  button: {height: 44, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 22, backgroundColor: '#0066E0'},
  buttonText: {fontSize: 15, lineHeight: 20, fontWeight: '500', color: '$white'},
  plain: {borderWidth: 1, borderColor: '#0066E0', backgroundColor: '$white'},
  plainText: {color: '#0066E0'},
})
