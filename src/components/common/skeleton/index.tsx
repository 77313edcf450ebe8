import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/services/intl'
import {kinds} from './kinds'
import {styles} from './style'

export {SkeletonBlock} from './block'

type Props = PropsWithChildren<{
  /** What will come: rows of text, cards such as orders, products as rows or as a grid, or one record's detail. */
  kind?: keyof typeof kinds
  /** For a part of a page: it is as high as its shapes, and leaves the rest of the room to others. */
  fits?: boolean
  style?: StyleProp<ViewStyle>
}>

/**
 * Fills the room of what is still loading; with children, made of `SkeletonBlock`, it shows these. It stands still: in
 * the browser an animation would take the processor from the page that it waits for.
 */
export function Skeleton({kind = 'rows', fits, style, children}: Props) {
  const Shapes = kinds[kind]
  return (
    <View
      accessible
      role="progressbar"
      aria-busy
      aria-label={t('common.list.loading')}
      style={[styles.shapes, !fits && styles.page, style]}
    >
      {children ?? <Shapes />}
    </View>
  )
}
