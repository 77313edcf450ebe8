import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {useTellSending} from '@/kit/sending'
import {createStyle} from '@/utils/style'

/** The button below a short form, such as the login's. While it is `loading`, the whole form takes no press. */
export function SubmitButton({disabled, ...props}: Pick<ButtonProps, 'children' | 'disabled' | 'loading' | 'onPress'>) {
  useTellSending(!!props.loading)
  return (
    <Button type="primary" size="large" capsule {...props} disabled={disabled || props.loading} style={styles.button} />
  )
}

const styles = createStyle({button: {height: 44, marginTop: 32, marginHorizontal: '$pageMargin', paddingVertical: 0}})
