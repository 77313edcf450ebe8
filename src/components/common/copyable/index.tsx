/*
 * Copies `text` when its children are pressed, then tells the user in a toast whether that worked.
 * Other props go on to `Touchable`.
 */
import {Touchable} from '@/components/common/touchable'
import type {TouchableProps} from '@/components/common/touchable'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {copyText} from '@/platform/clipboard'
import {t} from '@/services/intl'

interface Props extends Omit<TouchableProps, 'onPress'> {
  text: string
  locale?: Partial<KitTexts['Clipboard']>
}

export function Copyable({text, locale, ...props}: Props) {
  const {copied} = getComponentLocale({locale}, 'Clipboard')
  // It is passed to `then` beside the failure handler, so an error in here wouldn't be reported as
  // a failed copy.
  const confirm = () => Toast.success(copied, 1)
  return (
    <Touchable {...props} onPress={() => copyText(text).then(confirm, () => Toast.fail(t('common.copy.failed')))} />
  )
}
