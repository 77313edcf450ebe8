import type {StyleProp, TextStyle} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {chooseLanguage, useLocale} from '@/services/intl'

/** Leads to the other language, by the name that its readers know. For pages that come before a person's settings. */
export function LanguageSwitch({style}: {style?: StyleProp<TextStyle>}) {
  const isChinese = useLocale() === 'zh-CN'
  return (
    <HeaderButton
      label={isChinese ? 'English' : '中文'}
      style={style}
      onPress={() => void chooseLanguage(isChinese ? 'en-US' : 'zh-CN')}
    />
  )
}
