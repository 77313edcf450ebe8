import {memo} from 'react'
import {CachedImage} from '@/platform/image'
import type {CachedImageProps, ImageSource} from '@/platform/image/types'

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const

export interface ImageProps extends Omit<CachedImageProps, 'placeholder' | 'contentFit'> {
  /** An address may begin with "//". */
  source?: ImageSource | null | undefined
  resizeMode?: keyof typeof FITS | undefined
  /** Shows while the picture loads, and in its place if it can't be loaded. */
  defaultSource?: CachedImageProps['placeholder']
}

const hasNoScheme = (source: unknown): source is {uri: string} =>
  typeof source === 'object' && !!source && 'uri' in source && String(source.uri).startsWith('//')

export const completeSource = <Source,>(source: Source): Source =>
  hasNoScheme(source) ? {...source, uri: `https:${source.uri}`} : source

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
