import {useRef, useState} from 'react'
import {Image, Pressable, ScrollView, View} from 'react-native'
import {initSdksAfterConsent} from '../sdks'
import {Notice} from './notice'
import {styles} from './style'
import {Overlay} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {exitApp} from '@/platform/app-exit'
import {rememberConsent} from '@/services/consent'
import {FormattedMessage, useIntl} from '@/services/intl'
import {texts} from './texts'

interface Props {
  /** The consent is stored: the app may begin. */
  agreeCallback: (hasAgreed: boolean) => void
}

/** All that the app shows, and does, until the person has agreed to its terms. */
export function PrivacyConsent({agreeCallback}: Props) {
  const {formatMessage} = useIntl()
  const [isOpen, setOpen] = useState(true)
  const [isRefusing, setRefusing] = useState(false)
  const isAgreeing = useRef(false)

  async function handleAgree() {
    if (isAgreeing.current) return
    isAgreeing.current = true
    try {
      await rememberConsent()
      await initSdksAfterConsent()
      agreeCallback(true)
      setOpen(false)
    } catch (error) {
      console.error(error)
      isAgreeing.current = false // another press tries again
    }
  }

  const title = formatMessage(isRefusing ? texts.refusalTitle : texts.title)
  return (
    <View style={styles.page}>
      <Image source={require('@/images/start-picture.webp')} resizeMode="cover" style={styles.picture} />
      <Overlay visible={isOpen} opacity={0.5} label={title} style={styles.centred}>
        <View style={styles.card}>
          <Text style={styles.title}>{title}</Text>
          <ScrollView key={title} contentContainerStyle={styles.body}>
            {isRefusing ? <Refusal /> : <Notice />}
          </ScrollView>
          <View style={styles.buttons}>
            {isRefusing ? (
              <>
                <Button text={formatMessage(texts.quit)} onPress={exitApp} />
                <Button isMain text={formatMessage(texts.readAgain)} onPress={() => setRefusing(false)} />
              </>
            ) : (
              <>
                <Button text={formatMessage(texts.refuse)} onPress={() => setRefusing(true)} />
                <Button isMain text={formatMessage(texts.agree)} onPress={handleAgree} />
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
    <FormattedMessage {...texts.refusal} style={styles.text} />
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
