import {memo} from 'react'
import {Image as CachedImage} from 'expo-image'
import type {ImageContentFit, ImageProps as CachedImageProps} from 'expo-image'

const FITS: Record<string, ImageContentFit> = {contain: 'contain', stretch: 'fill', center: 'scale-down'}

export interface ImageProps extends Omit<
  CachedImageProps,
  'source' | 'placeholder' | 'defaultSource' | 'resizeMode' | 'contentFit'
> {
  /** A picture of the app, or an address. One that begins with "//" is asked over https. */
  source?: number | {uri?: string; headers?: Record<string, string>} | null | undefined
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center' | undefined
  /** Shown while the picture loads, and in its place when it doesn't. */
  defaultSource?: CachedImageProps['placeholder']
}

const hasNoScheme = (source: unknown): source is {uri: string} =>
  typeof source === 'object' && !!source && 'uri' in source && String(source.uri).startsWith('//')

/** Gives an address that begins with "//" its scheme. Anything else stays as it is. */
export const completeSource = <Source,>(source: Source): Source =>
  hasNoScheme(source) ? {...source, uri: `https:${source.uri}`} : source

/** A picture that is kept on the phone once it was loaded. */
export const Image = memo(function Image({source, resizeMode = 'contain', defaultSource, ...props}: ImageProps) {
  return (
    <CachedImage
      testID="pureImage"
      accessibilityLabel={props.alt ?? ''} // the only name that reaches the browser; an empty one marks a decoration
      {...props}
      source={completeSource(source)}
      contentFit={FITS[resizeMode] ?? 'cover'}
      placeholder={defaultSource}
      placeholderContentFit="contain"
    />
  )
})
