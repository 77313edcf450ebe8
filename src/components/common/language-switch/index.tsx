import {delay} from 'es-toolkit/promise/delay'
import type {StyleProp, TextStyle} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {saveAndChangeLanguage, useLocale} from '@/services/intl'

/** Leads to the other language, by the name that its readers know. For pages that come before a person's settings. */
export function LanguageSwitch({style}: {style?: StyleProp<TextStyle>}) {
  const isChinese = useLocale() === 'zh-CN'
  const [change] = useSendOnce(async () => {
    await saveAndChangeLanguage(isChinese ? 'en-US' : 'zh-CN')
    await delay(DOUBLE_TAP_MS) // the same button now leads back
  })
  return <HeaderButton label={isChinese ? 'English' : '中文'} style={style} onPress={change} />
}
