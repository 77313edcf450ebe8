import {memo} from 'react'
import {CachedImage} from '@/platform/image'
import type {CachedImageProps, ImageSource} from '@/platform/image/types'

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const

export interface ImageProps extends Omit<CachedImageProps, 'placeholder' | 'contentFit'> {
  /** A picture of the app, or an address. An address that begins with "//" gets https. */
  source?: ImageSource | null | undefined
  resizeMode?: keyof typeof FITS | undefined
  /** Shows while the picture loads, and in its place if it can't be loaded. */
  defaultSource?: CachedImageProps['placeholder']
}

const hasNoScheme = (source: unknown): source is {uri: string} =>
  typeof source === 'object' && !!source && 'uri' in source && String(source.uri).startsWith('//')

/** Adds https to an address that begins with "//". Any other source stays as it is. */
export const completeSource = <Source,>(source: Source): Source =>
  hasNoScheme(source) ? {...source, uri: `https:${source.uri}`} : source

/** A picture. The phone keeps it once it has been loaded. */
export const Image = memo(function Image({source, resizeMode = 'contain', defaultSource, ...props}: ImageProps) {
  return (
    <CachedImage
      testID="pureImage"
      accessibilityLabel={props.alt}
      {...props}
      source={completeSource(source)}
      contentFit={FITS[resizeMode] ?? 'cover'}
      placeholder={defaultSource}
    />
  )
})
