import {View} from 'react-native'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

/** Small print at the bottom of a page, taken from `LEGAL_LINES`. */
export const LegalFooter = ({lines}: {lines: readonly string[]}) => (
  <View style={styles.lines}>
    {lines.map((line) => (
      <Text key={line} lang="zh-CN" style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
)

const styles = createStyle({
  lines: {paddingVertical: 16, paddingHorizontal: '$pageMargin'},
  line: {fontSize: 12, lineHeight: 20, color: '$colorTextSecondary', textAlign: 'center'},
})
