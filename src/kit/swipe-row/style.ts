import {createSheet} from '@/kit/theme'

const buttons = {position: 'absolute', top: 0, bottom: 0, flexDirection: 'row'} as const

export const styles = createSheet({
  row: {overflow: 'hidden'},
  moveableArea: {
    zIndex: 1, // The buttons come after the row, so that screen readers read them later. This keeps the row above them.
    userSelect: 'none', // Without this a mouse that pulls the row would select its texts.
  },
  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},

  left: {...buttons, left: 0},
  right: {...buttons, right: 0},
  button: {height: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  buttonText: {fontSize: 14, lineHeight: 20, color: '$color_text_base', textAlign: 'center'},
  pressed: {opacity: 0.6},
})
