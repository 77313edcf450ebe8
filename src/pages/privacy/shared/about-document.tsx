import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

/** Tells what a legal text is about, above it. Chinese has no such words: its readers can read the text itself. */
export const AboutDocument = ({text}: {text: string}) =>
  !!text && (
    <Section>
      <Text style={styles.text}>{text}</Text>
    </Section>
  )

const styles = createStyle({text: {fontSize: 14, lineHeight: 22, color: '$colorText'}})
