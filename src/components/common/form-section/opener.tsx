import type {DrawRow} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {Chosen} from './chosen'

/** The props that a form passes to an element that `ownsRow`. */
export interface RowOwner {
  row: DrawRow
  'aria-label'?: string
}

interface Props extends RowOwner {
  chosen: readonly string[]
  placeholder?: string
  onPress: () => void
}

/** A form's row that shows what is chosen. A press opens the choices. */
export function Opener({chosen, placeholder = t('common.activityText.placeSelect'), onPress, row, ...names}: Props) {
  const text = chosen.join('/')
  const label = names['aria-label']
  return row(<Chosen {...{text, placeholder}} />, {
    onPress,
    'aria-label': label && `${label} ${text || placeholder}`,
  })
}
