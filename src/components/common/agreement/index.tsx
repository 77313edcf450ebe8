import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {checkboxStyles, styles} from './style'

interface Props {
  /** "I agree to", before the title. */
  label: string
  /** The article to agree to. */
  article: {id: number; title?: string | null}
  isAgreed: boolean
  onChange: (isAgreed: boolean) => void
}

/** An agreement to tick. The title opens its text, and ticks nothing. */
export const Agreement = ({label, article: {id, title}, isAgreed, onChange}: Props) => (
  <View style={styles.agreement}>
    <Checkbox checked={isAgreed} onChange={onChange} style={styles.checkbox} styles={checkboxStyles}>
      {label}
    </Checkbox>
    <Touchable role="link" style={styles.link} onPress={() => NavigationService.push('Article', {articleId: id})}>
      <Text numberOfLines={1} style={styles.title}>
        {t('common.agreement.article', {title: title ?? ''})}
      </Text>
    </Touchable>
  </View>
)
