/*
 * Shows the privacy notice over the start picture and holds the start back until the person
 * agrees. `isRefusing` switches the card between the notice and the refusal, and the person can go
 * back and forth between them. Agreeing stores the consent, starts the libraries, tells the parent
 * and then closes the card, in that order.
 */
import {useState} from 'react'
import {Image, Pressable, ScrollView, View} from 'react-native'
import {LanguageSwitch} from '@/components/common/language-switch'
import {useSendOnce} from '@/hooks/use-send-once'
import {LightStatusBar} from '@/kit/light-status-bar'
import {Overlay} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {exitApp} from '@/platform/app-exit'
import {rememberConsent} from '@/services/consent'
import {t, useLocale} from '@/services/intl'
import {initSdksAfterConsent} from '../sdks'
import {Notice} from './notice'
import {styles} from './style'

interface Props {
  /**
   * Called with `true` once the consent is stored and the libraries have started. A refusal
   * doesn't call it.
   */
  agreeCallback: (hasAgreed: boolean) => void
}

/** Until the person has agreed to the privacy terms, the app shows and does nothing else. */
export function PrivacyConsent({agreeCallback}: Props) {
  useLocale() // This redraws the texts when the language changes.
  const [isOpen, setOpen] = useState(true)
  const [isRefusing, setRefusing] = useState(false)

  // While one run is under way, a second press does nothing. After a run that failed, the next
  // press starts again.
  const [handleAgree] = useSendOnce(async () => {
    if (!isOpen) return // The buttons can still be pressed while the notice fades out.
    // This comes first: if the write fails, the lines below don't run, so no library starts
    // without a stored consent, and the card stays open for another try.
    await rememberConsent()
    await initSdksAfterConsent()
    agreeCallback(true)
    // The picture stays on the page while the card goes.
    setOpen(false)
  })

  // The title is also the `key` of the scroll view. When the step or the language changes, a new
  // scroll view is made, and the text starts at its top instead of where the last one was left.
  const title = t(isRefusing ? 'common.privacy.youNeedToAgreeThenGoOn' : 'common.privacy.userAgreementHit')
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <Image source={require('@/images/start-picture.webp')} resizeMode="cover" style={styles.picture} />
      <Overlay visible={isOpen} opacity={0.5} label={title} style={styles.centred}>
        <View style={styles.card}>
          <Text style={styles.title}>{title}</Text>
          <LanguageSwitch style={styles.language} />
          <ScrollView key={title} contentContainerStyle={styles.body}>
            {isRefusing ? <Refusal /> : <Notice />}
          </ScrollView>
          <View style={styles.buttons}>
            {isRefusing ? (
              <>
                <Button text={t('common.privacy.quit')} onPress={exitApp} />
                <Button isMain text={t('common.privacy.lookAgreement')} onPress={() => setRefusing(false)} />
              </>
            ) : (
              <>
                <Button text={t('common.privacy.notInUse')} onPress={() => setRefusing(true)} />
                <Button isMain text={t('common.privacy.agreement')} onPress={handleAgree} />
              </>
            )}
          </View>
        </View>
      </Overlay>
    </View>
  )
}

const Refusal = () => (
  <>
    <Text style={styles.text}>{t('common.privacy.youNotAgreeWeCantHelp')}</Text>
    <Image source={require('@/images/privacy.webp')} style={styles.shield} />
  </>
)

const Button = ({text, isMain, onPress}: {text: string; isMain?: boolean; onPress: () => void}) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({pressed}) => [styles.button, isMain && styles.mainButton, pressed && styles.pressed]}
  >
    <Text style={[styles.buttonText, isMain && styles.mainButtonText]}>{text}</Text>
  </Pressable>
)
