/*
 * Shows an address as a bordered card with the receiver, the mobile number, up to three lines of
 * detail and, where they apply, a default label and a tick. The same `facts` go into a radio
 * button or into a plain view, and the children follow below either one.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {NameLine} from '@/components/common/name-line'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {Text} from '@/kit/text'
import {styles} from './style'

type Props = PropsWithChildren<{
  receiver: string
  mobile: string
  detail: string
  isDefault?: boolean | undefined
  selected?: boolean
  /**
   * Without it the card can't be pressed and has no radio role, but `selected` still draws the
   * tick and the coloured border.
   */
  onSelect?: (() => void) | undefined
}>

/**
 * An address with its receiver. The card's whole area is the button, so children such as a `CardFoot` let presses
 * through.
 */
export function AddressInfoCard({receiver, mobile, detail, isDefault, selected = false, ...props}: Props) {
  const {onSelect, children} = props
  const {defaultText} = getComponentLocale({}, 'Address')
  const facts = (
    <>
      <View style={styles.words}>
        <View style={styles.head}>
          <NameLine name={receiver} fact={mobile} style={styles.receiver} />
          {isDefault && <Text style={styles.default}>{defaultText}</Text>}
        </View>
        <Text numberOfLines={3} style={styles.detail}>
          {detail}
        </Text>
      </View>
      {selected && <KitIcon name="tick" size={20} color={themes.$primaryFill} />}
    </>
  )
  // `aboveFoot` is added only with children. It adds `FOOT_HEIGHT` as padding and takes it back as
  // a negative margin, so without a foot the button would stick out below the card.
  return (
    <Section flush style={[styles.card, selected && styles.selected]}>
      {onSelect ? (
        <Touchable
          role="radio"
          aria-checked={selected}
          style={[styles.facts, !!children && styles.aboveFoot]}
          onPress={() => onSelect()}
        >
          {facts}
        </Touchable>
      ) : (
        <View style={styles.facts}>{facts}</View>
      )}
      {children}
    </Section>
  )
}
