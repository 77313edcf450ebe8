import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

/** Stands above a legal text and says what it is about, for those who can't read Chinese. In Chinese it is empty. */
export const AboutDocument = ({text}: {text: string}) =>
  !!text && (
    <Section>
      <Text style={styles.text}>{text}</Text>
    </Section>
  )

const styles = createStyle({text: {fontSize: 14, lineHeight: 22, color: '$colorText'}})
