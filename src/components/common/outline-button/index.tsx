import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {createStyle} from '@/utils/style'

/** Stands on a coloured ground, with its edge and its text in white. */
export const OutlineButton = ({style, ...props}: ButtonProps) => (
  <Button capsule {...props} style={[styles.button, style]} textStyle={styles.text} />
)

const styles = createStyle({
  button: {borderColor: '$white', backgroundColor: 'transparent'},
  text: {color: '$white'},
})
