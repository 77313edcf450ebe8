/*
 * Puts the content of a share sheet on a dimmed layer that slides in from below, with a cancel
 * button under it. The overlay's `onPress` and the button both call `onClose`. The frame holds no
 * state, so it stays open until the caller changes `visible`.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Touchable} from '@/components/common/touchable'
import {Overlay} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

type Props = PropsWithChildren<{
  visible: boolean
  duration: number
  onClose: () => void
}>

/** The frame shows while its content is still loading. The content makes it grow upwards, so nothing jumps. */
export function ShareFrame({visible, duration, onClose, children}: Props) {
  // Without an inset `bottom` is 0, and `||` then puts 6 in its place. An inset of 34 stays 34.
  const {bottom} = useSafeAreaInsets()
  return (
    <Overlay
      {...{visible, duration}}
      portal={false}
      animation="slideInUp"
      opacity={0.7}
      label={t('trade.itemDetail.header.share')}
      style={[styles.layer, {paddingBottom: bottom || 6}]}
      onPress={onClose}
    >
      {children}
      <View style={styles.cancelBox}>
        <Touchable style={styles.cancel} onPress={onClose}>
          <Text style={styles.cancelText}>{t('common.action.cancel')}</Text>
        </Touchable>
      </View>
    </Overlay>
  )
}
