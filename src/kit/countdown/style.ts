import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  container: {flexDirection: 'row', alignItems: 'center', gap: 4},
  // The button grows with its label, so that no text is cut.
  button: {alignSelf: 'flex-start', minWidth: '$button_width', paddingHorizontal: 12},
  buttonText: {color: '$button_text_color'},
  verifyText: {
    paddingVertical: '$verify_text_padding_vertical',
    fontSize: '$verify_text_font_size',
    lineHeight: '$verify_text_line_height',
    color: '$verify_text_color',
  },
  figures: {fontVariant: ['tabular-nums']},
})
