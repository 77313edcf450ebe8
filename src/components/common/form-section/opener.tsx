import {Touchable} from '@/components/common/touchable'
import {t} from '@/services/intl'
import {Chosen} from './chosen'
import {styles} from './style'

interface Props {
  chosen: readonly string[]
  placeholder?: string
  onPress: () => void
  'aria-label'?: string
}

/** A form's control: what was chosen. A press opens the choices. */
export function Opener({chosen, placeholder = t('common.activityText.placeSelect'), onPress, ...names}: Props) {
  const text = chosen.join('/')
  const label = names['aria-label']
  return (
    <Touchable aria-label={label && `${label} ${text || placeholder}`} style={styles.opener} onPress={onPress}>
      <Chosen {...{text, placeholder}} />
    </Touchable>
  )
}
