import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {InlineInput} from './inline-input'
import type {InlineInputProps} from './inline-input'
import {TextArea} from './text-area'
import type {TextAreaProps} from './text-area'

export interface InputItemProps extends InlineInputProps, TextAreaProps {
  /** False: an area of `rows` lines under the label. */
  inline?: boolean
  locale?: Partial<KitTexts['InputItem']>
}

/** A field with its label. */
export function InputItem({inline = true, rows, count, locale, ...props}: InputItemProps) {
  const texts = getComponentLocale({locale}, 'InputItem')
  const placeholder = props.placeholder || texts.placeholder
  return inline ? (
    <InlineInput {...props} placeholder={placeholder} />
  ) : (
    <TextArea {...props} {...{rows, count, placeholder}} />
  )
}
