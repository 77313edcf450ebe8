import {delay} from 'es-toolkit/promise/delay'
import type {StyleProp, TextStyle} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {saveAndChangeLanguage, useLocale} from '@/services/intl'

/**
 * Switches between Chinese and English. The button is named in the language that it switches to. It is for pages that
 * come before a user can reach the settings.
 */
export function LanguageSwitch({style}: {style?: StyleProp<TextStyle>}) {
  const isChinese = useLocale() === 'zh-CN'
  const [change] = useSendOnce(async () => {
    await saveAndChangeLanguage(isChinese ? 'en-US' : 'zh-CN')
    await delay(DOUBLE_TAP_MS) // A double tap would switch the language back.
  })
  return <HeaderButton label={isChinese ? 'English' : '中文'} style={style} onPress={change} />
}
