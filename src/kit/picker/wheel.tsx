import {useImperativeHandle, useRef, useState} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {NativeLinearGradient} from '@/kit/gradient'
import {Column} from './column'
import type {ColumnHandle} from './column'
import type {Arrange} from './options'
import {styles} from './style'

export interface WheelHandle<Value> {
  /** Returns the values that the wheels show, even while one of them still turns. */
  settle: () => Value[]
}

interface WheelProps<Value> {
  arrange: Arrange<Value>
  /** A new list turns the wheels to it, unless the person has turned them already. */
  value: readonly Value[]
  onChange?: (selection: Value[]) => void
  label?: string
  names?: readonly string[] | undefined
  maskStyle?: StyleProp<ViewStyle>
  ref: React.Ref<WheelHandle<Value>>
}

const VEIL = ['rgba(255, 255, 255, 0.9)', 'rgba(255, 255, 255, 0.4)'] as const

export function Wheel<Value>({arrange, value, onChange, label, names, maskStyle, ref}: WheelProps<Value>) {
  const [turned, setTurned] = useState<readonly Value[]>()
  const {columns, selection} = arrange(turned ?? value)

  // Two columns may come to rest before the next drawing. The second one must know the choice of the first.
  const latest = useRef(selection)
  latest.current = selection
  const turn = (column: number, row: number) => {
    const shown = arrange(latest.current)
    const {value: chosen} = shown.columns[column]![row]!
    latest.current = arrange(shown.selection.map((one, index) => (index === column ? chosen : one))).selection
    setTurned(latest.current)
    onChange?.(latest.current)
  }

  const handles = useRef<(ColumnHandle | null)[]>([])
  useImperativeHandle(ref, () => ({
    settle() {
      handles.current.forEach((column) => column?.settle())
      return latest.current
    },
  }))

  return (
    <View style={styles.wheel}>
      <View style={styles.band} />
      {columns.map((options, index) => (
        <Column
          key={index}
          ref={(handle) => {
            handles.current[index] = handle
          }}
          label={names?.[index] ?? label}
          options={options}
          row={options.findIndex((option) => option.value === selection[index])}
          isNarrow={columns.length > 3}
          onTurn={(row) => turn(index, row)}
        />
      ))}
      <NativeLinearGradient colors={VEIL} style={[styles.veil, styles.above, maskStyle]} />
      <NativeLinearGradient colors={[VEIL[1], VEIL[0]]} style={[styles.veil, styles.below, maskStyle]} />
    </View>
  )
}
