/*
 * Lays out stages in a row or column and tells each one its place. The stages are the caller's
 * elements, cloned with position props from which each works out its own look.
 */
import {Children, cloneElement, isValidElement} from 'react'
import type {PropsWithChildren, ReactElement} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {StepItem} from './step-item'
import type {StepItemProps} from './step-item'
import {styles} from './style'

type StepsProps = PropsWithChildren<{
  direction?: 'horizontal' | 'vertical'
  /** The stage in progress, counted from 0. Without this each stage has its own `status`. */
  current?: number
  style?: StyleProp<ViewStyle>
}>

export function Steps({direction = 'horizontal', current, style, children}: StepsProps) {
  // `toArray` drops null and booleans, and the filter drops bare texts, so `index` and `length`
  // count only real stages.
  const steps = Children.toArray(children).filter((child): child is ReactElement<StepItemProps> =>
    isValidElement(child),
  )
  return (
    <View testID="steps-wrapper" style={[style, direction === 'horizontal' ? styles.row : styles.column]}>
      {steps.map((step, index) => {
        const next = steps[index + 1]
        // With `current` 1 of three stages, this is true for stage 1 and false for the last, which
        // has no next.
        const isNextWaiting = !!next && ((current !== undefined && index >= current) || next.props.status === 'wait')
        return cloneElement(step, {direction, current, index, length: steps.length, isNextWaiting})
      })}
    </View>
  )
}

Steps.Step = StepItem
