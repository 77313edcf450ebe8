/*
 * Lets the user pick a language in a bottom sheet. Opening it loads the saved language into a
 * local choice, tapping an option changes just that choice, and the footer button closes the sheet
 * and saves.
 */
import {useEffect, useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {saveAndChangeLanguage, getSavedLocale, t} from '@/services/intl'
import {styles} from './style'

/**
 * Key of the option that follows the phone. It is also chosen when no language is saved.
 */
const PHONE_LANGUAGE = ''

interface Props {
  visible: boolean
  onClose: () => void
}

/** The language changes only after the user has confirmed the choice. */
export function LanguageSheet({visible, onClose}: Props) {
  const [choice, setChoice] = useState(PHONE_LANGUAGE)
  useEffect(() => {
    // Reading again at each opening discards a choice that was left unconfirmed the last time.
    if (visible) void getSavedLocale().then((saved) => setChoice(saved ?? PHONE_LANGUAGE))
  }, [visible])

  function confirm() {
    onClose()
    void saveAndChangeLanguage(choice)
  }

  const languages = {
    [PHONE_LANGUAGE]: t('user.userSetting.followSystem'),
    'zh-CN': '简体中文',
    'en-US': 'English',
  }
  return (
    <BottomSheet
      visible={visible}
      title={t('user.userSetting.chooseLanguage')}
      closable
      style={styles.languages}
      footerProps={{onPress: confirm}}
      onClose={onClose}
    >
      <Choices
        question={t('user.userSetting.chooseLanguage')}
        choices={Object.entries(languages).map(([value, label]) => ({value, label}))}
        chosen={choice}
        onChoose={setChoice}
        position="left"
      />
    </BottomSheet>
  )
}
