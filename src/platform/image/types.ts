import type {ImageStyle, StyleProp, ViewProps} from 'react-native'

/** A picture that belongs to the app (a number, from `require`), or an address. */
export type ImageSource = number | {uri?: string | undefined}

export interface CachedImageProps extends Omit<ViewProps, 'style' | 'children'> {
  source?: ImageSource | null | undefined
  /** Shown while the picture loads, and if it fails to load. It is always shown whole. */
  placeholder?: ImageSource | null | undefined
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down'
  /** The picture's name for screen readers. Without it they skip the picture. */
  alt?: string | undefined
  /** Only for the browser. "lazy", the default, waits until the picture is about to scroll into view. */
  loading?: 'lazy' | 'eager' | undefined
  style?: StyleProp<ImageStyle>
  /** `width` and `height` are those of the file, in pixels. */
  onLoad?: ((event: {source: {width: number; height: number}}) => void) | undefined
  onError?: (() => void) | undefined
}
