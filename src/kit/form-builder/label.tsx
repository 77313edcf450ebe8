/*
 * Draws a field's text label, followed by a star if the field is required.
 */
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {FieldDeclaration} from './declaration'
import {styles as sheet} from './style'

type LabelProps = Pick<FieldDeclaration<any>, 'label' | 'labelStyle' | 'labelTextStyle' | 'styles'> & {
  isRequired: boolean
}

export function Label({label, labelStyle, labelTextStyle, isRequired, ...props}: LabelProps) {
  // A label that is not a text is returned as it stands, without the star or the label styles.
  if (typeof label !== 'string') return label
  const styles = themed(sheet, props.styles)
  return (
    <Text testID="field-label" style={[styles.labelText, labelStyle, labelTextStyle]}>
      {label}
      {/* On phones, a style can't hide a text inside another text. */}
      {isRequired && styles.required.display !== 'none' && <Text style={styles.required}>*</Text>}
    </Text>
  )
}
