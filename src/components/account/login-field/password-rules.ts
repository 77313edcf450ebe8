import {matches} from '@/components/common/form-section/rules'
import {PASSWORD_REG} from '@/constants/patterns'
import {t} from '@/services/intl'

/** Of a new password, after the rule that there must be one. */
export const passwordRules = () => [
  {min: 6, max: 16, message: t('user.forgetPassword.length')},
  matches(PASSWORD_REG, 'user.forgetPassword.twoCombination'),
]
