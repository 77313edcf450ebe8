/*
 * Draws a card with a person's name and masked identity number above a foot that the caller passes
 * in. With `onPress` the facts are a button, otherwise a plain view.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {maskIdNumber} from '@/utils/mask'
import {styles} from './style'

interface Props {
  name: string
  certificateNumber: string | undefined
  onPress?: () => void
  /** A `CardFoot`, which lets presses through to the card. */
  children: ReactNode
}

/** A person whose legal name was checked. The identity number is masked. */
export function CertifiedPersonCard({name, certificateNumber, onPress, children}: Props) {
  // Built once, so that both forms of the card show the same facts.
  const facts = (
    <>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.number}>
        {t('user.certification.certificateNumber', {certificateNumber: maskIdNumber(certificateNumber)})}
      </Text>
    </>
  )
  // The extra bottom padding of `aboveFoot` is cancelled by a negative margin, so the foot lies
  // over the button and the card doesn't grow.
  return (
    <Section flush>
      {onPress ? (
        <Touchable style={[styles.facts, styles.aboveFoot]} onPress={() => onPress()}>
          {facts}
        </Touchable>
      ) : (
        <View style={styles.facts}>{facts}</View>
      )}
      {children}
    </Section>
  )
}
