import type {ImageStyle, StyleProp, ViewProps} from 'react-native'

export type ImageSource = number | {uri?: string | undefined}

export interface CachedImageProps extends Omit<ViewProps, 'style' | 'children'> {
  source?: ImageSource | null | undefined
  /** Shown while the picture loads, and if it fails to load. It is always shown whole. */
  placeholder?: ImageSource | null | undefined
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down'
  alt?: string | undefined
  /** For a picture that fills the screen and that people can enlarge: it stays sharp. */
  isZoomable?: boolean | undefined
  /**
   * Only for the browser. "lazy" waits until the picture is about to scroll into view. That is the default, except for
   * pictures that are drawn while people scroll.
   */
  loading?: 'lazy' | 'eager' | undefined
  style?: StyleProp<ImageStyle>
  /** `width` and `height` are those of the file, in pixels. */
  onLoad?: ((event: {source: {width: number; height: number}}) => void) | undefined
  onError?: (() => void) | undefined
}
