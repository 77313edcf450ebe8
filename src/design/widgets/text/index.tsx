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
          system.isAndroid && {
            includeFontPadding: false,
            textAlignVertical: 'center',
            paddingBottom: Math.max(0, lineHeight - fontSize) / 2,
          },
        ]}
      >
        {words}
      </Text>
    </LinkArea>
  )
}
