/*
 * Draws a checkbox next to a link to an article. The tick isn't stored here: the parent passes
 * `isAgreed` in and must update it when `onChange` reports a change. The link needs only the
 * article's id.
 */
import {View} from 'react-native'
import {Touchable} from '@/components/common/touchable'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {checkboxStyles, styles} from './style'

interface Props {
  label: string
  /**
   * A null or missing `title` becomes an empty string in the translated text, so the link stays
   * usable.
   */
  article: {id: number; title?: string | null}
  isAgreed: boolean
  onChange: (isAgreed: boolean) => void
}

/** A checkbox to accept an agreement. A press on the title opens the agreement, and doesn't tick the box. */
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
