import type {TextStyle} from 'react-native'
import {LinkArea} from '@/design/blocks/picture'
import {positiveOr, weightOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {Text} from '@/kit/text'
import {system} from '@/platform/system'
import {t} from '@/services/intl'
import {screenScale} from '@/utils/scale'

interface Settings {
  content: string
  link: string
  fontSize: Numeric
  /** A multiple of the font size. */
  lineHeight: Numeric
  fontWeight: Numeric
  textAlign: TextStyle['textAlign']
  color: string
  backgroundColor: string
}

const CHINESE_OR_EMOJI = /[\u2e80-\uffff]/

/**
 * On iPhones, a line is by itself 1.4 times as high as its Chinese letters, or 1.2 times as high as its Latin ones. In a
 * lower line the letters stand too high, and the first line loses their tops. The padding gives them room, and moves
 * them into the middle of their line. The margins take the room back, so that nothing else moves. React Native's flag
 * `enableIOSCompressedTextFrameAdjustment` does the same. Once it is on by default, this can go.
 */
function roomOnIPhone(words: string, fontSize: number, lineHeight: number): TextStyle {
  const wanted = fontSize * (CHINESE_OR_EMOJI.test(words) ? 1.4 : 1.2)
  const missing = Math.max(0, wanted - lineHeight)
  // The text reaches over its neighbours, so it leaves all presses to them and to its own link.
  return {paddingTop: missing, marginVertical: -missing / 2, pointerEvents: 'none'}
}

export default function DesignText({designContext, gotoPage}: DesignWidgetProps<Settings>) {
  const {content, link, fontWeight, textAlign, color, backgroundColor} = designContext
  const fontSize = positiveOr(designContext.fontSize, 16) * screenScale
  const lineHeight = fontSize * positiveOr(designContext.lineHeight, 1)
  const words = content || t('design.text.contentEmptyTip')
  return (
    <LinkArea {...{link, gotoPage}} title={words} style={!!backgroundColor && {backgroundColor}}>
      <Text
        style={[
          {fontSize, lineHeight, fontWeight: weightOf(fontWeight), textAlign: textAlign || 'left'},
          {color: content ? color || '#000' : '#ccc'},
          system.isAndroid
            ? {
                includeFontPadding: false,
                textAlignVertical: 'center',
                paddingBottom: Math.max(0, lineHeight - fontSize) / 2,
              }
            : roomOnIPhone(words, fontSize, lineHeight),
        ]}
      >
        {words}
      </Text>
    </LinkArea>
  )
}
