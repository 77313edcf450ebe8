import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {createStyle} from '@/utils/style'

/** Introduces a Chinese legal text to people who can't read it. The Chinese message is empty, so nothing shows. */
export const AboutDocument = ({text}: {text: string}) =>
  !!text && (
    <Section>
      <Text style={styles.text}>{text}</Text>
    </Section>
  )

const styles = createStyle({text: {fontSize: 14, lineHeight: 22, color: '$colorText'}})
