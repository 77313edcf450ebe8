import type {ButtonProps} from '@/kit/button'
import {SendButton} from '@/kit/sending/send-button'
import {createStyle} from '@/utils/style'

/** The button below a short form, such as the login's. While it is `loading`, the whole form takes no press. */
export const SubmitButton = (props: Pick<ButtonProps, 'children' | 'disabled' | 'loading' | 'onPress'>) => (
  <SendButton {...props} style={styles.button} />
)

const styles = createStyle({button: {height: 44, marginTop: 32, marginHorizontal: '$pageMargin', paddingVertical: 0}})
