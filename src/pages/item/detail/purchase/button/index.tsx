import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {PROMOTION_COLOUR} from '../../data/vocabulary'
import {styles} from './style'

/** From left to right. */
const COLOURS = {
  buy: [themes.$linearStart, themes.$linearEnd],
  promotion: [PROMOTION_COLOUR, PROMOTION_COLOUR],
  presale: [themes.$tagPresell, themes.$tagPresell],
  group: ['#FF3868', '#FF7097'],
  off: [themes.$colorTextDisabled, themes.$colorTextDisabled],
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
  const [start, end] = COLOURS[isOff ? 'off' : colour]
  return (
    <View style={[styles.button, !isMain && !isOff && styles.plain]}>
      {/* Not the text: why something can't be bought must stay readable. */}
      {(isMain || isOff) && (
        <GradientWrapper start={start} end={end} style={[styles.ground, disabled && !isOff && styles.pale]} />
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
    return !isMain && styles.plainText
  }
  return (
    // With two lines at most, a text has no breaks of its own.
    <Text numberOfLines={price ? 3 : 2} style={[style, styles.text, !!price && styles.priced, getColour()]}>
      {price ? `${price}\n${text}` : text}
    </Text>
  )
}
