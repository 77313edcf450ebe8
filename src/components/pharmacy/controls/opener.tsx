import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  chosen: readonly string[]
  onPress: () => void
  'aria-label'?: string
}

/** In a form's row: what was chosen of several options. A press opens them. */
export function Opener({chosen, onPress, 'aria-label': label}: Props) {
  const text = chosen.join('/') || t('prescription.health.pleaseChoose')
  return (
    <Touchable aria-label={label && `${label} ${text}`} style={styles.opener} onPress={onPress}>
      <Text style={[styles.chosen, !chosen.length && styles.placeholder]}>{text}</Text>
      <Arrow />
    </Touchable>
  )
}
