/*
 * Shows the region of an address and opens a picker to change it. The state remembers the last
 * region seen and a key, which tells a choice made in this picker from a region set by the parent.
 */
import {useState} from 'react'
import {AddressCommonPicker} from '@/components/address/address-common-picker'
import {Arrow} from '@/components/common/section/arrow'
import type {RegionSelection} from '@/kit/address-picker'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  value?: RegionSelection
  onChange: (region: RegionSelection) => void
  onOpen: () => void
  onCityChange: () => void
}

/** The region of an address. */
export function AddressCascader({value, onChange, onOpen, onCityChange}: Props) {
  // A region that comes from elsewhere needs a new picker, which starts there. What was chosen in this one it knows.
  const [start, setStart] = useState({value, key: 0})
  // Setting state while rendering makes React render again at once. From {value: A, key: 0}, a new
  // value B gives {value: B, key: 1}, and the changed key mounts a fresh picker.
  if (start.value !== value) setStart({value, key: start.key + 1})

  const title = t('trade.address.pleaseChooseArea')
  const {province, city, region, street, cityId} = value ?? {}
  return (
    <AddressCommonPicker
      key={start.key}
      title={title}
      initAddress={cityId ? value : undefined}
      onOpen={onOpen}
      handleOk={(chosen) => {
        // Recorded before `onChange`, so that the parent's new value equals `start.value` and the
        // key stays. This holds only if the parent hands back the same object.
        setStart({...start, value: chosen})
        onChange(chosen)
        if (cityId && String(chosen.cityId) !== String(cityId)) onCityChange()
      }}
      style={styles.field}
      childWrapStyle={styles.value}
    >
      <Text numberOfLines={2} style={[styles.text, !cityId && styles.placeholder]}>
        {cityId ? [province, city, region, street].filter(Boolean).join('\u00A0') : title}
      </Text>
      <Arrow />
    </AddressCommonPicker>
  )
}
