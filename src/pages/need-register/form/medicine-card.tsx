/*
 * Draws the fields of one medicine as a numbered section, with a link to remove it where the
 * parent allows that. The ref goes straight to the section, so the parent reads the values from
 * there and the card keeps none.
 */
import {useRef} from 'react'
import type {Ref} from 'react'
import type {NeededMedicine} from '@/api/trade/drug-demand'
import {FormSection} from '@/components/common/form-section'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import type {FormHandle} from '@/kit/form-builder'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {medicineFields} from './fields'
import {styles} from './style'

interface Props {
  number: number
  /**
   * Missing for a card that has to stay, which then shows no link.
   */
  onRemove?: (() => void) | undefined
  ref: Ref<FormHandle<NeededMedicine>>
}

export function MedicineCard({number, onRemove, ref}: Props) {
  // Belongs to this card alone, and stays the same object although the fields are declared anew on
  // each draw.
  const unstored = useRef(false)
  return (
    <FormSection<NeededMedicine>
      ref={ref}
      title={t('needRegister.medicine', {number})}
      extra={
        onRemove && (
          <Touchable style={styles.remove} onPress={onRemove}>
            <Icon type="remove" size="xs" color={themes.$colorTextRed} />
            <Text style={styles.removeText}>{t('needRegister.remove')}</Text>
          </Touchable>
        )
      }
      fields={medicineFields(unstored)}
    />
  )
}
