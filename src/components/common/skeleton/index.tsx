import {memo} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/services/intl'
import {kinds} from './kinds'
import {styles} from './style'

export {SkeletonBlock} from './block'

type Props = PropsWithChildren<{
  /**
   * The kind of content that is loading: "cards" for orders and similar records, "detail" for the page of one record.
   */
  kind?: keyof typeof kinds
  /** Makes the skeleton only as high as its shapes, for a part of a page. */
  fits?: boolean
  style?: StyleProp<ViewStyle>
}>

/**
 * Grey shapes in the place of content that is loading. For other shapes, put `SkeletonBlock`s into it. It isn't
 * animated, because in the browser an animation would slow down the page that is loading.
 */
export const Skeleton = memo(function Skeleton({kind = 'rows', fits, style, children}: Props) {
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
})
