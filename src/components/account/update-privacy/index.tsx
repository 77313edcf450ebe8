/*
 * Shows a dialog with links to the changed agreements and two answers: leave the app, or agree
 * once the reading time is over. The parent controls `visible`, and each way out calls `onHide`
 * first. The remaining seconds live in this component, so a user who opens a document and comes
 * back continues the countdown, as long as the component stays mounted.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {exitApp} from '@/platform/app-exit'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {recordConsent} from '@/services/login'
import {styles} from './style'

interface Props {
  visible: boolean
  /** Called when the user opens one of the documents, or answers. */
  onHide: () => void
}

/** The "agree" button is disabled for this time. The countdown pauses while the dialog is hidden. */
const READING_SECONDS = 10

/** Asks a user who is signed in to agree again after the agreements have changed. */
export function UpdatePrivacy({visible, onHide}: Props) {
  const {registrationId, privacyId} = useEnv()
  const [secondsLeft, setSecondsLeft] = useState(READING_SECONDS)
  useEffect(() => {
    // At 0 no further timer starts, which ends the countdown and leaves the button enabled.
    if (!visible || !secondsLeft) return
    // Each timer counts one second, and the new state starts the next. Hiding the dialog cancels
    // the current one, so a second that was interrupted counts again: hidden halfway through with
    // 7 left, it resumes with a full second at 7.
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000)
    return () => clearTimeout(timer)
  }, [visible, secondsLeft])

  const leave = () => {
    onHide()
    exitApp()
  }
  // The dialog closes without waiting for the request. `useSendOnce` wraps both steps, as the
  // button could be pressed twice before the dialog is gone.
  const [agree] = useSendOnce(async () => {
    onHide()
    await recordConsent()
  })

  // Returns an element, not a text, because `t` places it inside the translated sentence. The
  // `key` tells the two links apart there.
  const drawLink = (text: MessageId, title: MessageId, articleId: number) => {
    const open = () => {
      onHide()
      navigateToArticle(articleId, t(title))
    }
    return (
      <Text key={title} role="link" style={styles.link} onPress={open}>
        {t(text)}
      </Text>
    )
  }
  const agreement = drawLink('common.privacy.UserAgreementArticle', 'common.privacy.UserAgreement', registrationId)
  const policy = drawLink('common.privacy.privacyArticle', 'common.privacy.privacy', privacyId)

  const title = t('common.privacy.updated.title')
  // A press beside the dialog doesn't close it, so that the user has to choose an answer or open a
  // document.
  return (
    <Modal visible={visible} maskClosable={false} title={title} style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{t('common.privacy.updated.text', {agreement, policy})}</Text>
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={leave}>
          <Text style={styles.buttonText}>{t('common.privacy.notInUse')}</Text>
        </Touchable>
        <Touchable
          disabled={secondsLeft > 0}
          style={[styles.button, styles.agree, secondsLeft > 0 && styles.waiting]}
          onPress={() => void agree()}
        >
          <Text style={[styles.buttonText, styles.agreeText]}>
            {secondsLeft > 0 ? `${secondsLeft}s` : t('common.privacy.agreement')}
          </Text>
        </Touchable>
      </View>
    </Modal>
  )
}
