/*
 * A form's control for one of the health lists. The row shows the translated names of what was
 * chosen, and a press opens a sheet with the options. The form keeps the value: the sheet hands
 * its choice to `onChange`, and the row changes when the new `value` comes back.
 */
import {Opener} from '@/components/common/form-section/opener'
import type {RowOwner} from '@/components/common/form-section/opener'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {healthLists, healthOptionNameOf} from './health-lists'
import type {HealthList} from './health-lists'
import {OptionSheet} from './option-sheet'

interface Props extends RowOwner {
  type: HealthList
  value?: readonly string[] | null
  onChange?: (options: string[]) => void
}

export function HealthPicker({type, value, onChange, ...names}: Props) {
  const chosen = value ?? []
  // The sheet isn't mounted while `key` is 0. A new key mounts it afresh, so its ticks start from
  // the current `chosen`.
  const {key, open, ...sheet} = useSheet()
  const {title, options} = healthLists[type]
  return (
    <>
      <Opener
        {...names}
        chosen={chosen.map(healthOptionNameOf)}
        placeholder={t('prescription.health.pleaseChoose')}
        onPress={open}
      />
      {key > 0 && (
        <OptionSheet
          key={key}
          {...sheet}
          title={t(title)}
          options={options.map((option) => ({value: option, label: healthOptionNameOf(option)}))}
          chosen={chosen}
          onChoose={(values) => onChange?.(values)}
        />
      )}
    </>
  )
}
