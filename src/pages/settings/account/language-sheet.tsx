import {useEffect, useState} from 'react'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {saveAndChangeLanguage, getSavedLocale, t} from '@/services/intl'
import {styles} from './style'

/** The phone decides. */
const NO_CHOICE = ''

interface Props {
  visible: boolean
  onClose: () => void
}

/** Nothing changes before the person confirms. */
export function LanguageSheet({visible, onClose}: Props) {
  const [choice, setChoice] = useState(NO_CHOICE)
  useEffect(() => {
    if (visible) void getSavedLocale().then((saved) => setChoice(saved ?? NO_CHOICE))
  }, [visible])

  function confirm() {
    onClose()
    void saveAndChangeLanguage(choice)
  }

  const languages = {
    [NO_CHOICE]: t('user.userSetting.followSystem'),
    'zh-CN': '简体中文',
    'en-US': 'English',
    // Has no texts yet: its readers get the simplified ones.
    'zh-TW': '繁體中文',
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
