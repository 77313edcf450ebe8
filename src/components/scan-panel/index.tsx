import {useState} from 'react'
import {Pressable, View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Loading} from '@/kit/loading'
import type {Reason} from '@/platform/error'
import {CodeCamera} from '@/platform/scanner'
import type {CodeFormat, ReadResult} from '@/platform/scanner'
import {Vector} from '@/platform/vector'
import {defineMessages, FormattedMessage, useIntl} from '@/services/intl'
import {ScanWindow} from './scan-window'
import {styles} from './style'
import {usePickedCode} from './use-picked-code'

const texts = defineMessages({
  hint: {id: 'common.scan.hint', defaultMessage: '将条形码或二维码放入框内'},
  denied: {id: 'common.scan.denied', defaultMessage: '未获得相机权限，可在系统设置中开启，或从相册选择图片'},
  unavailable: {id: 'common.scan.camera', defaultMessage: '相机不可用，可从相册选择图片'},
  torch: {id: 'common.scan.torch', defaultMessage: '手电筒'},
  picture: {id: 'common.scan.picture', defaultMessage: '从相册选择'},
})

/** What stands on medicine boxes and posters. Pictures are searched for every format there is. */
const FORMATS: CodeFormat[] = ['ean13', 'code128', 'qr']

// oxfmt-ignore
const FLASHLIGHT = 'M184,16H72A16,16,0,0,0,56,32V77.33a16.12,16.12,0,0,0,3.2,9.6L80,114.67V224a16,16,0,0,0,16,16h64a16,16,0,0,0,16-16V114.67l20.8-27.74a16.12,16.12,0,0,0,3.2-9.6V32A16,16,0,0,0,184,16ZM136,152a8,8,0,0,1-16,0V120a8,8,0,0,1,16,0ZM72,56V32H184V56Z'

interface Props {
  /** Called again and again while a code is before the camera, and for a picture without one too. */
  onRead: (result: ReadResult) => void
}

/** Reads codes with the camera, or out of a picture. */
export function ScanPanel({onRead}: Props) {
  const {formatMessage} = useIntl()
  const [hasTorch, setTorch] = useState(false)
  const [problem, setProblem] = useState<Reason>()
  const {pick, isReading} = usePickedCode(onRead)
  const hint = problem ? (problem === 'denied' ? texts.denied : texts.unavailable) : texts.hint

  return (
    <CodeCamera
      formats={FORMATS}
      torch={hasTorch}
      style={styles.camera}
      onRead={onRead}
      onError={({reason}) => setProblem(reason)}
    >
      <ScanWindow isRunning={!problem} />
      <View style={styles.below}>
        <FormattedMessage {...hint} style={styles.hint} />
        <View style={styles.gap} />
        <View style={[styles.tools, !problem && styles.apart]}>
          {!problem && <View style={styles.tool} />}
          {!problem && (
            <Pressable
              role="switch"
              aria-checked={hasTorch}
              aria-label={formatMessage(texts.torch)}
              style={({pressed}) => [styles.tool, hasTorch && styles.lit, pressed && styles.pressed]}
              onPress={() => setTorch(!hasTorch)}
            >
              <Vector
                viewBox="0 0 256 256"
                paths={[{d: FLASHLIGHT, fill: hasTorch ? '#222' : '#E5E5E5'}]}
                style={styles.torch}
              />
            </Pressable>
          )}
          <Pressable
            role="button"
            aria-label={formatMessage(texts.picture)}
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
