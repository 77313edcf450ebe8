import {useState} from 'react'
import {matches, placeholder, required} from '@/components/common/form-section/rules'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {FormBuilder} from '@/kit/form-builder'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

export interface FieldTexts {
  placeholder: MessageId
  /** The message for an empty field. Without it the field may stay empty. */
  required?: MessageId
  /** The message for a text that doesn't match `pattern`. */
  wrong?: MessageId
}

interface Props<Name> extends TextField<Name> {
  texts: FieldTexts
  pattern?: RegExp
  /** The last field of a form has no line below it. */
  isLast?: boolean
  isPassword?: boolean
}

/**
 * A field of the forms in which people sign in and change their account. It belongs into a `FormBuilder`, and checks
 * its name against the type of that form's values: `<LoginField<Passwords> name="password" />`.
 */
export function LoginField<Values>({
  texts,
  pattern,
  isLast,
  isPassword = false,
  rules = [],
  fieldProps,
  ...field
}: Props<keyof NoInfer<Values> & string>) {
  const [isHidden, setHidden] = useState(true)
  const eye = (
    <Touchable
      role="switch"
      aria-checked={!isHidden}
      aria-label={t('common.password.show')}
      style={styles.eye}
      onPress={() => setHidden(!isHidden)}
    >
      <Icon type={isHidden ? 'hidden' : 'visible'} size={20} color={themes.$colorIconBase} />
    </Touchable>
  )
  return (
    <FormBuilder.Field<any>
      {...field}
      rules={[
        ...(texts.required ? [required(texts.required)] : []),
        ...(pattern && texts.wrong ? [matches(pattern, texts.wrong)] : []),
        ...rules,
      ]}
      fieldProps={{
        ...placeholder(texts.placeholder),
        alignment: 'left',
        inputStyle: styles.input,
        style: [styles.field, !isLast && styles.line],
        // Without this, a keyboard corrects a visible password like ordinary text.
        ...(isPassword && {secureTextEntry: isHidden, extra: eye, autoCapitalize: 'none', autoCorrect: false}),
        ...fieldProps,
      }}
    />
  )
}
