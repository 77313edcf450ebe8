/*
 * Chooses between the one-line row and the text area, and gives both the same default placeholder.
 * Changing `inline` later mounts the other component, which starts with fresh state.
 */
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {InlineInput} from './inline-input'
import type {InlineInputProps} from './inline-input'
import {TextArea} from './text-area'
import type {TextAreaProps} from './text-area'

export interface InputItemProps extends InlineInputProps, TextAreaProps {
  /** If this is false, the field has `rows` lines and stands below its label. */
  inline?: boolean
  locale?: Partial<KitTexts['InputItem']>
}

export function InputItem({inline = true, rows, count, locale, ...props}: InputItemProps) {
  const texts = getComponentLocale({locale}, 'InputItem')
  // `||` rather than `??`, so an empty placeholder also gets the default text.
  const placeholder = props.placeholder || texts.placeholder
  return inline ? (
    <InlineInput {...props} placeholder={placeholder} />
  ) : (
    <TextArea {...props} {...{rows, count, placeholder}} />
  )
}
