import {use} from 'react'
import type {ComponentProps} from 'react'
import {LoginField} from '@/components/account/login-field'
import type {FieldTexts} from '@/components/account/login-field'
import {IMG_CAPTCHA_REG} from '@/constants/patterns'
import {FormContext} from '@/kit/form-builder/context'
import {ImageCaptcha} from '.'

interface Props extends ComponentProps<typeof ImageCaptcha> {
  texts: FieldTexts
}

export function CaptchaField({texts, getToken, ref}: Props) {
  const {form} = use(FormContext)!
  const picture = (
    <ImageCaptcha
      ref={ref}
      getToken={(token) => {
        form.setFieldValue('captcha', undefined) // These letters belonged to the last picture.
        getToken(token)
      }}
    />
  )
  return (
    <LoginField<{captcha?: string}>
      name="captcha"
      texts={texts}
      pattern={IMG_CAPTCHA_REG}
      fieldProps={{
        maxLength: 5,
        // A Chinese keyboard writes blanks between letters that aren't confirmed yet. iPhones count them, so that five
        // letters wouldn't fit.
        keyboardType: 'ascii-capable',
        autoCapitalize: 'none',
        autoComplete: 'off',
        autoCorrect: false,
        extra: picture,
      }}
    />
  )
}
