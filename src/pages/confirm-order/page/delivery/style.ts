import {createStyle} from '@/utils/style'

/** Wider than any phone. Each card cuts the border off at its own width. */
export const BORDER_WIDTH = 1024
export const BORDER_HEIGHT = 3

export const styles = createStyle({
  address: {overflow: 'hidden'},
  border: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  stripes: {width: BORDER_WIDTH, height: BORDER_HEIGHT},
  laterDay: {fontWeight: 'bold', color: '$colorText'},
})

export const fieldStyles = createStyle({
  inputContainer: {padding: 0, gap: 8},
  label: {fontSize: 14, color: '$colorText'},
  inputText: {fontSize: 14},
})
