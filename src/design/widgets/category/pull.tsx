import {useRef} from 'react'
import {View} from 'react-native'
import type {ViewProps} from 'react-native'
import type {FlashListRef} from '@shopify/flash-list'
import type {FrontItem} from '@/api/item/search'
import {Icon} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {system} from '@/platform/system'
import {t} from '@/services/intl'
import {styles} from './style'

const MIN_DISTANCE = 10

/**
 * Reports a pull: a finger that moves down on a list which stands at its top. Elsewhere in the list, that movement
 * scrolls back. Each touch counts only once, or one long drag would run through all categories. iOS needs that movement
 * for the list's own bounce, so there are no pulls there.
 */
export function usePull(onPull: () => void) {
  const listRef = useRef<FlashListRef<FrontItem>>(null)
  const start = useRef<{x: number; y: number}>(undefined)

  const handlers: Pick<ViewProps, 'onTouchStart' | 'onTouchMove'> = {
    onTouchStart({nativeEvent: {touches}}) {
      const isAtTop = (listRef.current?.getAbsoluteLastScrollOffset() ?? 0) <= 1
      start.current = isAtTop && touches.length === 1 ? {x: touches[0].pageX, y: touches[0].pageY} : undefined
    },
    onTouchMove({nativeEvent: {touches}}) {
      if (!start.current || !touches[0]) return
      const down = touches[0].pageY - start.current.y
      const aside = Math.abs(touches[0].pageX - start.current.x)
      if (Math.max(Math.abs(down), aside) < MIN_DISTANCE) return
      start.current = undefined // A movement that starts upwards or sideways is a scroll, wherever it goes later.
      if (down >= aside) onPull()
    },
  }
  return {listRef, handlers: system.isAndroid ? handlers : undefined}
}

export const PullHint = ({name}: {name: string}) => (
  <View style={styles.hint}>
    <Icon type="play-down" size="xs" color={themes.$primaryFill} />
    <Text numberOfLines={1} style={styles.hintText}>
      {t('design.category.pull', {name})}
    </Text>
  </View>
)
