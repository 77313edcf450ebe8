/*
 * Shows a poster, or a box in its place with a spinner or, after a failure, a button to try again.
 * The control that saves the poster is there in each state and gets the url even while it is
 * empty.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {ProductImage} from '@/components/common/product-image'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {SavePoster} from './save-poster'
import {styles} from './style'

export interface Poster {
  /** Empty until the poster has been drawn. */
  url: string
  /**
   * Matters only while `url` is empty, since a poster that has been drawn is shown anyway.
   */
  isFailed: boolean
  error?: unknown
  retry: () => void
}

interface Props {
  poster: Poster
  isAlone?: boolean
  style?: StyleProp<ViewStyle>
}

export function PosterCard({poster: {url, isFailed, error, retry}, isAlone, style}: Props) {
  // The picture and the box that waits for it share one size, so the card doesn't jump when the
  // poster arrives.
  const size = isAlone ? styles.largePoster : styles.poster
  return (
    <View style={[isAlone ? styles.alone : styles.card, style]}>
      {url ? (
        <ProductImage src={url} alt={t('distribution.shareSheet.poster')} style={size} />
      ) : (
        <View style={[styles.waiting, size]}>
          {isFailed ? <LoadFailed size="small" error={error} onRetry={retry} /> : <Loading />}
        </View>
      )}
      <SavePoster url={url} />
    </View>
  )
}
