/*
 * Splits the props in two: those that describe the data become options through `readOptions`, and
 * the rest go to the sheet unchanged.
 */
import {useMemo} from 'react'
import {readOptions} from './options'
import type {PickerData, PickerValue} from './options'
import {PickerSheet} from './sheet'
import type {PickerSheetProps} from './sheet'

export type {PickerValue}

export type PickerProps<Value> = PickerData<Value> & PickerSheetProps<Value>

export function Picker<Value extends PickerValue = string>(props: PickerProps<Value>) {
  const {data, cascader, labelKey, valueKey, childKey, ...rest} = props
  // The data is compared by identity, so an array written inline is read again on each render.
  const options = useMemo(
    () => readOptions<Value>({data, cascader, labelKey, valueKey, childKey}),
    [data, cascader, labelKey, valueKey, childKey],
  )
  return <PickerSheet {...rest} {...options} />
}
