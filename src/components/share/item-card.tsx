/*
 * Draws an item's picture, title and price on a card that springs into view, above the control
 * that saves the poster. The card doesn't wait for the poster, so the url it passes on can still
 * be empty.
 */
import {useEffect, useState} from 'react'
import {Animated, View} from 'react-native'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {hasNativeModules} from '@/kit/platform'
import {Text} from '@/kit/text'
import type {Poster} from './poster-card'
import {SavePoster} from './save-poster'
import {styles} from './style'
import type {ShareInfo} from './vocabulary'

/** Shows the item in place of its poster, which can still be saved. */
export function ItemCard({shareInfo: {title, price, image}, poster}: {shareInfo: ShareInfo; poster: Poster}) {
  // The initializer runs only once, so later renders keep the same value instead of starting again
  // at 0.3.
  const [scale] = useState(() => new Animated.Value(0.3))
  useEffect(() => {
    // The native driver needs native modules. Where there are none, JavaScript runs the animation.
    Animated.spring(scale, {toValue: 1, friction: 5, useNativeDriver: hasNativeModules}).start()
  }, [scale])
  return (
    <Animated.View style={[styles.item, {transform: [{scale}]}]}>
      <ProductImage src={image} size={146} />
      <View style={styles.itemRow}>
        <Text numberOfLines={2} style={styles.itemTitle}>
          {title}
        </Text>
        <Money amount={price} sideSize={11} style={styles.itemPrice} />
      </View>
      <SavePoster url={poster.url} />
    </Animated.View>
  )
}
