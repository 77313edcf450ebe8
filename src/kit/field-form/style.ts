/*
 * Strips the input's padding and background; font size and colour come from the theme.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  textInput: {
    padding: 0,
    fontSize: '$form_input_font_size',
    color: '$form_input_color',
    textAlign: 'left',
    backgroundColor: 'transparent',
  },
})
