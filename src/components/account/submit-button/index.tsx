import type {ComponentProps} from 'react'
import {GradientButton} from '@/components/common/gradient-button'
import {useTellSending} from '@/components/common/page-container/sending'
import {createStyle} from '@/utils/style'

/** Below a short form, such as a login's. While it is `loading`, the form can't be changed. */
export function SubmitButton(props: Omit<ComponentProps<typeof GradientButton>, 'style'>) {
  useTellSending(!!props.loading)
  return <GradientButton style={styles.button} textStyle={styles.text} {...props} />
}

const styles = createStyle({
  button: {height: 44, marginTop: 32, marginHorizontal: '$pageMargin', borderRadius: 22},
  text: {fontSize: 16, lineHeight: 22},
})
