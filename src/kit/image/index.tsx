import {memo} from 'react'
import {CachedImage} from '@/platform/image'
import type {CachedImageProps, ImageSource} from '@/platform/image/types'

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const

export interface ImageProps extends Omit<CachedImageProps, 'placeholder' | 'contentFit'> {
  /** A picture of the app, or an address. One that begins with "//" is asked over https. */
  source?: ImageSource | null | undefined
  resizeMode?: keyof typeof FITS | undefined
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
      accessibilityLabel={props.alt}
      {...props}
      source={completeSource(source)}
      contentFit={FITS[resizeMode] ?? 'cover'}
      placeholder={defaultSource}
    />
  )
})
