/*
 * Draws one product of the form with its stars, text field and pictures. It keeps no state: each
 * input reports its change through `onChange`, and the new values come back as `writing`.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {EvaluatedProduct} from '@/components/evaluation/product'
import {TextAndPictures} from '@/components/evaluation/text-and-pictures'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {Line, Writing} from './lines'
import {RateInput} from './rate-input'
import {styles} from './style'

interface Props {
  line: Line
  writing: Writing
  /** Additions to an evaluation have no stars. */
  isAddition: boolean
  /**
   * Gets just the changed fields, which the form merges into the line's writing. Changing the
   * stars to 3 passes `{stars: 3}` and leaves text and pictures alone.
   */
  onChange: (part: Partial<Writing>) => void
}

/**
 * `isPending` is reported apart from text and pictures, because an upload can end without a change
 * to the text.
 */
export const LineCard = ({line, writing, isAddition, onChange}: Props) => (
  <Section>
    <EvaluatedProduct sku={line.sku} />
    {!isAddition && (
      <View style={styles.rating}>
        <Text style={styles.label}>{t('member.comment.productDescription')}</Text>
        <RateInput value={writing.stars} onChange={(stars) => onChange({stars})} />
      </View>
    )}
    <TextAndPictures
      title={t('member.comment.evaluatedTitle')}
      placeholder={t('member.comment.evaluatedPlaceholder')}
      value={writing}
      onChange={({text, images}) => onChange({text, images})}
      onPending={(isPending) => onChange({isPending})}
    />
  </Section>
)
