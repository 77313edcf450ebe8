/*
 * Draws a row with an icon, a title with optional phone and detail, and an optional end. The same
 * content goes into a plain `View` or, if there is an `onPress`, into a `Touchable`, so both look
 * alike apart from the arrow.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {NameLine} from '@/components/common/name-line'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  icon: IconType
  title: string
  phone?: string
  detail?: string | null | undefined
  note?: string | undefined
  /**
   * Greys the icon and the title, but doesn't stop the row from being pressed.
   */
  isFormer?: boolean | undefined
  onPress?: (() => void) | undefined
  /**
   * Comes last in the row, after the note and the arrow. With `onPress` set, it lies inside the
   * area that can be pressed.
   */
  children?: ReactNode
}

/** An address or a store, for the top of a `Section`. */
export function Place({icon, title, phone, detail, note, isFormer, onPress, children}: Props) {
  const content = (
    <>
      <Icon type={icon} size="md" color={isFormer ? themes.$colorTextSecondary : themes.$primaryColor} />
      <View style={styles.words}>
        <NameLine name={title} fact={phone} style={[styles.title, isFormer && styles.former]} />
        {!!detail && (
          <Text numberOfLines={4} style={styles.detail}>
            {detail}
          </Text>
        )}
      </View>
      {(!!note || !!onPress) && (
        <View style={styles.end}>
          {!!note && <Text style={styles.note}>{note}</Text>}
          {onPress && <Arrow />}
        </View>
      )}
      {children}
    </>
  )
  // A row without an action must not react to touches.
  if (!onPress) return <View style={styles.place}>{content}</View>
  return (
    <Touchable style={styles.place} onPress={() => onPress()}>
      {content}
    </Touchable>
  )
}
