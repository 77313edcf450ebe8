import {isValidElement} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Copyable} from '@/components/common/copyable'
import {ReadMoreText} from '@/components/common/read-more-text'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {Switch} from '@/kit/switch'
import type {SwitchProps} from '@/kit/switch'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {system} from '@/platform/system'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  label: string
  icon?: ReactNode
  hint?: ReactNode
  value?: ReactNode
  placeholder?: string
  onPress?: (() => void) | undefined
  copy?: boolean
  toggle?: Pick<SwitchProps, 'value' | 'onChange' | 'disabled'>
  style?: StyleProp<ViewStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** A label and its value. Put rows directly into a `Section`, which sets the gaps. Elsewhere they need a gap of 12. */
export function InfoRow({label, icon, hint, value, placeholder, onPress, copy, toggle, style, valueStyle}: Props) {
  const hasValue = !!value || value === 0
  const hasRight = hasValue || !!placeholder
  // A row that only informs has a grey label. A row with a press, a switch or an icon has a black one.
  const isControl = !!(onPress || toggle || icon)
  // A switch or a hint leaves room for a short value only.
  const isShort = !!(toggle || hint)
  const isPlain = !isControl && !isShort && hasValue && typeof value === 'string'
  const valueProps = {
    numberOfLines: 4,
    selectable: system.isBrowser && !isControl, // Staff at a computer copy an order's number, phone and address.
    style: [styles.text, styles.value, hasValue ? valueStyle : styles.quiet],
  }
  const content = (
    <>
      {icon}
      <View style={hasRight && !isShort ? styles.labels : styles.onlyLabels}>
        <Text numberOfLines={3} style={[styles.text, !isControl && styles.quiet]}>
          {label}
        </Text>
        {!!hint && <TextOrElement content={hint} style={styles.hint} />}
      </View>
      {hasRight && (
        <View style={isShort ? styles.shortValue : [styles.values, isPlain && styles.plain]}>
          {isPlain ? (
            <ReadMoreText {...valueProps}>{value}</ReadMoreText>
          ) : (
            <TextOrElement content={hasValue ? value : placeholder} {...valueProps} />
          )}
        </View>
      )}
      {copy && hasValue && !isValidElement(value) && <Copy label={label} text={String(value)} />}
      {toggle && <Switch aria-label={label} {...toggle} />}
    </>
  )
  const look = [styles.row, isControl ? styles.control : !isValidElement(value) && styles.fact, style]
  if (!onPress) return <View style={look}>{content}</View>
  return (
    <Touchable style={look} onPress={() => onPress()}>
      {content}
      <Arrow />
    </Touchable>
  )
}

function Copy({label, text}: {label: string; text: string}) {
  const copy = t('trade.order.Replication')
  return (
    <Copyable text={text} aria-label={`${copy} ${label}`} style={styles.copy}>
      <View style={styles.rule} />
      <Text style={styles.copyText}>{copy}</Text>
    </Copyable>
  )
}
