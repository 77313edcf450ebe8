/*
 * Shows the camera with a scan window, a hint, a torch switch and a button for choosing a picture.
 * Results reach `onRead` in two ways: straight from the camera, or from a chosen picture through
 * `usePickedCode`. A problem with the camera changes the hint, stops the scan window and disables
 * the torch, but a picture can still be chosen.
 */
import {useState} from 'react'
import {Linking, Pressable, View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Button} from '@/kit/button'
import {Loading} from '@/kit/loading'
import {getComponentLocale} from '@/kit/locale'
import {hasNativeModules} from '@/kit/platform'
import {Text} from '@/kit/text'
import type {Reason} from '@/platform/error'
import {CodeCamera} from '@/platform/scanner'
import type {CodeFormat, ReadResult} from '@/platform/scanner'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {ScanWindow} from './scan-window'
import {styles} from './style'
import {usePickedCode} from './use-picked-code'

/** These codes are on medicine boxes, posters and member cards. */
const FORMATS: CodeFormat[] = ['ean13', 'code128', 'qr']

// oxfmt-ignore
const FLASHLIGHT = 'M184,16H72A16,16,0,0,0,56,32V77.33a16.12,16.12,0,0,0,3.2,9.6L80,114.67V224a16,16,0,0,0,16,16h64a16,16,0,0,0,16-16V114.67l20.8-27.74a16.12,16.12,0,0,0,3.2-9.6V32A16,16,0,0,0,184,16ZM136,152a8,8,0,0,1-16,0V120a8,8,0,0,1,16,0ZM72,56V32H184V56Z'

interface Props {
  /** Called repeatedly while the camera sees a code, and for each chosen picture, even without a code in it. */
  onRead: (result: ReadResult) => void
}

/**
 * The panel itself neither drops repeated results nor stops after the first, so its owner has to
 * cope with the same code coming again.
 */
export function ScanPanel({onRead}: Props) {
  // This goes to the camera and also sets the look of the switch. A problem disables the switch
  // but leaves this value as it was.
  const [hasTorch, setTorch] = useState(false)
  // `CodeCamera` reports this, and undefined means that no problem is known. Only 'denied' brings
  // up the button to the settings, where the user can allow the camera.
  const [problem, setProblem] = useState<Reason>()
  const {pick, isReading} = usePickedCode(onRead)
  // The label of the settings button comes from the kit's own texts for `Upload`, not from `t`.
  const {setting} = getComponentLocale({}, 'Upload')
  // These are keys, which `t` translates where the hint is drawn. Reasons other than 'denied'
  // share one hint.
  const hint = problem ? (problem === 'denied' ? 'common.scan.denied' : 'common.scan.camera') : 'common.scan.hint'

  return (
    <CodeCamera formats={FORMATS} torch={hasTorch} style={styles.camera} onRead={onRead} onProblem={setProblem}>
      <ScanWindow isRunning={!problem}>
        {/* A browser has no settings to open. */}
        {problem === 'denied' && hasNativeModules && (
          <Button type="primary" capsule style={styles.settings} onPress={() => void Linking.openSettings()}>
            {setting}
          </Button>
        )}
      </ScanWindow>
      <View style={styles.below}>
        <Text style={styles.hint}>{t(hint)}</Text>
        <View style={styles.gap} />
        {/* The camera can fail at any moment. The buttons keep their places then, so that no press hits the wrong one. */}
        <View style={styles.tools}>
          <View style={styles.tool} />
          <Pressable
            role="switch"
            aria-checked={hasTorch}
            disabled={!!problem}
            aria-label={t('common.scan.torch')}
            style={({pressed}) => [
              styles.tool,
              hasTorch && styles.lit,
              pressed && styles.pressed,
              problem && styles.disabled,
            ]}
            onPress={() => setTorch(!hasTorch)}
          >
            <Vector
              viewBox="0 0 256 256"
              paths={[{d: FLASHLIGHT, fill: hasTorch ? '#222' : '#E5E5E5'}]}
              style={styles.torch}
            />
          </Pressable>
          <Pressable
            role="button"
            aria-label={t('common.scan.picture')}
            style={({pressed}) => [styles.tool, pressed && styles.pressed]}
            onPress={pick}
          >
            <Icon type="picture" size={40} color="#E5E5E5" />
          </Pressable>
        </View>
      </View>
      <Loading toast visible={isReading} />
    </CodeCamera>
  )
}
