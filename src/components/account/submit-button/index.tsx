import type {ComponentProps} from 'react'
import {GradientButton} from '@/components/common/gradient-button'
import {createStyle} from '@/utils/style'

/** Below the forms in which people sign in and change their account. */
export const SubmitButton = (props: Omit<ComponentProps<typeof GradientButton>, 'style'>) => (
  <GradientButton style={styles.button} textStyle={styles.text} {...props} />
)

const styles = createStyle({
  button: {height: 44, marginTop: 32, marginHorizontal: '$pageMargin', borderRadius: 22},
  text: {fontSize: 16, lineHeight: 22, color: '$white'},
})
