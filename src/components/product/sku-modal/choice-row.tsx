/*
 * Draws a titled row and the chips in it. Neither keeps any state: the caller says which chip is
 * chosen or greyed, and handles the presses.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {Chips} from '@/kit/chips'
import {Text} from '@/kit/text'
import {pictureUrl} from '@/utils/picture-url'
import {styles} from './style'

/**
 * One size serves both the requested picture and the icon's style, so change them together.
 */
const PICTURE = {width: 18, height: 18}

export const ChoiceRow = ({title, children}: PropsWithChildren<{title: string}>) => (
  <View role="group" aria-label={title} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.chips}>{children}</View>
  </View>
)

interface ChoiceProps {
  text: string
  /**
   * An empty value or `false` gives a chip without an icon.
   */
  picture?: string | false | null | undefined
  isChosen: boolean
  isGreyed?: boolean
  onPress: () => void
}

export const Choice = ({text, picture, isChosen, isGreyed = false, onPress}: ChoiceProps) => (
  <Chips
    size="large"
    icon={picture ? {uri: pictureUrl({src: picture, ...PICTURE})} : undefined}
    iconStyle={PICTURE}
    selected={isChosen}
    disabled={isGreyed}
    style={!isChosen && !isGreyed && styles.offered}
    textStyle={isChosen && styles.chosenText}
    onChange={onPress}
  >
    {text}
  </Chips>
)
