import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {PROMOTION_COLOUR} from '../../data/vocabulary'
import {styles} from './style'

/** Campaigns are brighter here than on their tags, whose print isn't bold. */
const COLOURS = {
  buy: themes.$primaryFill,
  promotion: PROMOTION_COLOUR,
  presale: '#F74414',
  group: '#FF3868',
  off: themes.$grayBackground,
} as const

/** How a way to buy shows itself. */
export interface ButtonFace {
  text: string
  /** Above the text. */
  price?: string
  colour: keyof typeof COLOURS
  disabled?: boolean
}

interface Props {
  face: ButtonFace
  /** What most people want: it is filled. */
  isMain: boolean
  isBusy?: boolean
  onPressIn?: () => void
  onPress?: () => void
}

/** One of the buttons beside each other that add to the cart or buy. */
export function PurchaseButton({face, isMain, isBusy, ...presses}: Props) {
  const {colour, disabled} = face
  // A promotion keeps its colour, and only turns pale.
  const isOff = colour === 'off' || (disabled && colour === 'buy')
  return (
    <View style={[styles.button, !!face.price && styles.asText, !isMain && !isOff && styles.plain]}>
      {/* Not the text: why something can't be bought must stay readable. */}
      {(isMain || isOff) && (
        <View
          style={[styles.ground, {backgroundColor: COLOURS[isOff ? 'off' : colour]}, disabled && !isOff && styles.pale]}
        />
      )}
      <Button type="primary" disabled={disabled} loading={isBusy} style={styles.press} {...presses}>
        <Label {...face} isMain={isMain} />
      </Button>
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
  // With room for two lines only, a text loses its line break.
  return (
    <Text numberOfLines={price ? undefined : 2} style={[style, styles.text, !!price && styles.priced, getColour()]}>
      {price ? `${price}\n${text}` : text}
    </Text>
  )
}
