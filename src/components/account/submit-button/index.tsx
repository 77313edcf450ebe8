import {useTellSending} from '@/components/common/page-container/sending'
import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {createStyle} from '@/utils/style'

/** Below a short form, such as a login's. While it is `loading`, neither the button nor the form takes a press. */
export function SubmitButton({disabled, ...props}: Pick<ButtonProps, 'children' | 'disabled' | 'loading' | 'onPress'>) {
  useTellSending(!!props.loading)
  return (
    <Button type="primary" size="large" capsule {...props} disabled={disabled || props.loading} style={styles.button} />
  )
}

const styles = createStyle({button: {height: 44, marginTop: 32, marginHorizontal: '$pageMargin', paddingVertical: 0}})
