import {createStyle} from '@/utils/style'

/** As wide as any card: a narrower one cuts it off. */
export const BORDER_WIDTH = 1024
export const BORDER_HEIGHT = 3

export const styles = createStyle({
  address: {overflow: 'hidden'},
  border: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  stripes: {width: BORDER_WIDTH, height: BORDER_HEIGHT},
})

/** A field among rows. */
export const fieldStyles = createStyle({
  inputContainer: {padding: 0, gap: 8},
  label: {fontSize: 14, color: '$colorText'},
  inputText: {fontSize: 14},
})
