import {memo, use, useState} from 'react'
import type {Dispatch, PropsWithChildren, SetStateAction} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {SightContext} from '@/components/common/scroller/sight'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {WithHeightWebView} from '@/components/web/with-height-web-view'
import {deviceHeight} from '@/constants/settings'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {IsCoveredContext} from '../data/context'
import {hasPicture} from './blocks'
import {FOLDED_HEIGHT, styles} from './style'

type Props = PropsWithChildren<{
  /** Blocks of HTML. Pass the same array on every draw, or all web views are drawn anew. */
  blocks: readonly string[]
  /** Cuts long blocks without pictures. A press unfolds them. */
  folds?: boolean
}>

type Heights = Readonly<Record<number, number>>

/**
 * Shows each block once all blocks above it have their height, so that nothing in sight is pushed away. The children
 * stand below the last block.
 */
export const RichText = memo(function RichText({blocks, folds = false, children}: Props) {
  const [heights, setHeights] = useState<Heights>({})
  const missing = blocks.findIndex((_, index) => heights[index] === undefined)
  const shown = missing < 0 ? blocks.length : missing
  return (
    <>
      {blocks.map((html, index) => (
        <View key={index} style={index >= shown && styles.waiting}>
          <Foldable height={folds && !hasPicture(html) ? heights[index] : 0}>
            <Block {...{html, index, setHeights}} />
          </Foldable>
        </View>
      ))}
      {shown === blocks.length ? (
        children
      ) : (
        <Skeleton fits style={[styles.skeleton, {height: deviceHeight}]}>
          <SkeletonBlock height="50%" />
          <SkeletonBlock width="76%" />
          <SkeletonBlock />
          <SkeletonBlock width="60%" />
        </Skeleton>
      )}
    </>
  )
})

interface BlockProps {
  html: string
  index: number
  setHeights: Dispatch<SetStateAction<Heights>>
}

/** A web view is heavy, so a block isn't redrawn when another one reports its height. */
const Block = memo(function Block({html, index, setHeights}: BlockProps) {
  return (
    <WithHeightWebView
      source={{html}}
      isCovered={use(IsCoveredContext)}
      onHeight={(height) => setHeights((now) => ({...now, [index]: height}))}
    />
  )
})

function Foldable({height = 0, children}: PropsWithChildren<{height: number | undefined}>) {
  const [isUnfolded, setUnfolded] = useState(false)
  const sight = use(SightContext)
  const canFold = height > FOLDED_HEIGHT
  const toggle = () => {
    setUnfolded(!isUnfolded)
    // Folding scrolls back, so that the reader stays at the end of the text.
    if (isUnfolded) sight?.scrollBy(FOLDED_HEIGHT - height)
  }
  return (
    <>
      <View style={canFold && !isUnfolded && styles.folded}>{children}</View>
      {canFold && (
        <Touchable aria-expanded={isUnfolded} style={styles.toggle} onPress={toggle}>
          <Text style={styles.toggleText}>
            {t(isUnfolded ? 'trade.itemDetail.ClickPackUp' : 'trade.itemDetail.ClickExpand')}
          </Text>
          <Icon type={isUnfolded ? 'ic-zorvek-arrowTop' : 'ic-zorvek-arrowDown'} size={12} style={styles.toggleText} />
        </Touchable>
      )}
    </>
  )
}
