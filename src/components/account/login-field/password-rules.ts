import {matches} from '@/components/common/form-section/rules'
import {PASSWORD_REG} from '@/constants/patterns'
import {t} from '@/services/intl'

/** The rules for a new password. That it can't be empty is a rule of the field itself. */
export const passwordRules = () => [
  {min: 6, max: 16, message: t('user.forgetPassword.length')},
  matches(PASSWORD_REG, 'user.forgetPassword.twoCombination'),
]
