/*
 * Shows a checkbox for the consent and, beside it, a link that opens the agreement as an article.
 * The parent holds `isAgreed` and hears of a change through `onChange`; nothing is stored here.
 */
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {checkboxStyles, styles} from './style'

interface Props {
  /**
   * `id` is that of the article with the text. A long title is cut to one line.
   */
  agreement: {id: number; title: string}
  isAgreed: boolean
  onChange: (isAgreed: boolean) => void
}

/** The title opens the text, and ticks nothing. */
export const Agreement = ({agreement: {id, title}, isAgreed, onChange}: Props) => (
  <View style={styles.agreement}>
    <Checkbox checked={isAgreed} onChange={onChange} style={styles.checkbox} styles={checkboxStyles}>
      {t('distribution.apply.HaveReadItAndFullyAgreeToAcceptIt')}
    </Checkbox>
    <Touchable
      role="link"
      style={styles.agreementLink}
      onPress={() => NavigationService.push('Article', {articleId: id})}
    >
      <Text numberOfLines={1} style={styles.agreementTitle}>{`《${title}》`}</Text>
    </Touchable>
  </View>
)
