/*
 * A form field that shows the chosen region and opens the picker for it. `start` remembers the
 * value that the present picker knows, which tells a value set from outside from one chosen here.
 * Only the former gives the picker a new key.
 */
import {useState} from 'react'
import {AddressCommonPicker} from '@/components/address/address-common-picker'
import {Chosen} from '@/components/common/form-section/chosen'
import type {RowOwner} from '@/components/common/form-section/opener'
import type {RegionSelection} from '@/kit/address-picker'
import {areaNames} from '@/platform/geocoding/in-one-line'
import {t} from '@/services/intl'

interface Props extends Pick<RowOwner, 'row'> {
  value?: RegionSelection | null
  onChange?: (region: RegionSelection) => void
  onOpen?: () => void
  /** Called when the city or the district changes, but not for another street. */
  onDistrictChange?: () => void
}

export function RegionField({value, onChange, onOpen, onDistrictChange, row}: Props) {
  // A picker reads `initAddress` only at first, so a value set from outside needs a new picker.
  const [start, setStart] = useState({value, key: 0})
  // Setting state during the render is fine here because the values are equal on the next pass.
  // They are compared by identity, so an equal copy also makes a new picker.
  if (start.value !== value) setStart({value, key: start.key + 1})

  const title = t('trade.address.pleaseChooseArea')
  const {province, city, region, street, provinceId} = value ?? {}
  return (
    <AddressCommonPicker
      key={start.key}
      title={title}
      initAddress={provinceId && value ? value : undefined}
      onOpen={onOpen}
      handleOk={(chosen) => {
        // Recorded before `onChange`, so that the same object coming back as `value` keeps the
        // picker. If the parent doesn't take it over, the next render restores `value` with a new
        // picker.
        setStart({...start, value: chosen})
        onChange?.(chosen)
        // Only levels that the old value had are compared, so a first choice doesn't count as a
        // change. `String` makes the ids 310100 and "310100" equal.
        const isElsewhere = (['cityId', 'regionId'] as const).some(
          (level) => value?.[level] && String(chosen[level]) !== String(value[level]),
        )
        if (isElsewhere) onDistrictChange?.()
      }}
    >
      {row(<Chosen text={areaNames(province, city, region, street).join('\u00A0')} placeholder={title} />)}
    </AddressCommonPicker>
  )
}
