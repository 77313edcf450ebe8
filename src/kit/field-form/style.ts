import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  textInput: {
    minWidth: 0, // Without this, the browser gives the input a width of its own.
    padding: 0,
    fontSize: '$form_input_font_size',
    color: '$form_input_color',
    textAlign: 'left',
    backgroundColor: 'transparent',
  },
})
