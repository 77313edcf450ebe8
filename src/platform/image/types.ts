import type {ImageStyle, StyleProp, ViewProps} from 'react-native'

/** A picture of the app, or an address. */
export type ImageSource = number | {uri?: string | undefined}

export interface CachedImageProps extends Omit<ViewProps, 'style' | 'children'> {
  source?: ImageSource | null | undefined
  /** Shown whole while the picture loads, and in its place when it doesn't. */
  placeholder?: ImageSource | null | undefined
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down'
  /** Without it the picture is a decoration. */
  alt?: string | undefined
  /** In the browser a picture waits until it is about to be seen, unless it is "eager". */
  loading?: 'lazy' | 'eager' | undefined
  style?: StyleProp<ImageStyle>
  /** With the size of the file, in pixels. */
  onLoad?: ((event: {source: {width: number; height: number}}) => void) | undefined
  onError?: (() => void) | undefined
}
