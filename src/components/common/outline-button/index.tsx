import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {createStyle} from '@/utils/style'

interface Props extends ButtonProps {
  /** What most people want next: it is filled. */
  isMain?: boolean | undefined
}

/** Stands on a coloured ground, with its edge and its text in white. */
export const OutlineButton = ({isMain, style, ...props}: Props) => (
  <Button
    capsule
    {...props}
    style={[styles.button, isMain && styles.main, style]}
    textStyle={isMain ? styles.mainText : styles.text}
  />
)

const styles = createStyle({
  button: {borderColor: '$white', backgroundColor: 'transparent'},
  text: {color: '$white'},
  main: {backgroundColor: '$white'},
  mainText: {color: '$colorText'},
})
