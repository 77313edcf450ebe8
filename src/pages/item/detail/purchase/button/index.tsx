import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {themes} from '@/constants/themes'
import {SendButton} from '@/kit/sending/send-button'
import {Text} from '@/kit/text'
import {PROMOTION_COLOUR} from '../../data/vocabulary'
import {styles} from './style'

/** These colours are brighter than those of the campaigns' tags, whose text isn't bold. */
const COLOURS = {
  buy: themes.$primaryFill,
  promotion: PROMOTION_COLOUR,
  presale: '#F74414',
  group: '#FF3868',
  off: themes.$grayBackground,
} as const

export interface ButtonFace {
  text: string
  price?: string
  colour: keyof typeof COLOURS
  disabled?: boolean
}

interface Props {
  face: ButtonFace
  /** The main button is filled, the others have only an outline. */
  isMain: boolean
  isBusy?: boolean
  onPressIn?: () => void
  onPress?: () => void
}

export function PurchaseButton({face, isMain, isBusy = false, ...presses}: Props) {
  const {colour, disabled} = face
  // A disabled button of a promotion keeps its colour and turns pale.
  const isOff = colour === 'off' || (disabled && colour === 'buy')
  return (
    <View style={[styles.button, !!face.price && styles.asText, !isMain && !isOff && styles.plain]}>
      {/* Only the background turns pale: the text tells why the item can't be bought, and must stay readable. */}
      {(isMain || isOff) && (
        <View
          style={[styles.ground, {backgroundColor: COLOURS[isOff ? 'off' : colour]}, disabled && !isOff && styles.pale]}
        />
      )}
      <SendButton size="medium" disabled={disabled} loading={isBusy} style={styles.press} {...presses}>
        <Label {...face} isMain={isMain} />
      </SendButton>
    </View>
  )
}

function Label({
  text,
  price,
  colour,
  disabled,
  isMain,
  style,
}: ButtonFace & {isMain: boolean; style?: StyleProp<TextStyle>}) {
  const getColour = () => {
    if (disabled || colour === 'off') return styles.offText
    if (!isMain) return styles.plainText
    return colour === 'promotion' && styles.darkText
  }
  // `numberOfLines` 2 would remove the line break after the price.
  return (
    <Text numberOfLines={price ? undefined : 2} style={[style, styles.text, !!price && styles.priced, getColour()]}>
      {price ? `${price}\n${text}` : text}
    </Text>
  )
}
