import {memo} from 'react'
import {CachedImage} from '@/platform/image'
import type {CachedImageProps, ImageSource} from '@/platform/image/types'
import {loadable, loadedAddress} from '@/platform/own-endpoints'

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const

export interface ImageProps extends Omit<CachedImageProps, 'placeholder' | 'contentFit'> {
  /** An address may begin with "//". */
  source?: ImageSource | null | undefined
  resizeMode?: keyof typeof FITS | undefined
  /** Shows while the picture loads, and in its place if it can't be loaded. */
  defaultSource?: CachedImageProps['placeholder']
  /** Also loads a picture that is an endpoint of the backend. Only the backend itself may have named its address. */
  isEndpoint?: boolean
}

const hasAddress = (source: unknown): source is {uri: string} =>
  typeof source === 'object' && !!source && 'uri' in source && typeof source.uri === 'string'

export const completeSource = <Source,>(source: Source, isEndpoint = false): Source =>
  hasAddress(source) ? {...source, uri: isEndpoint ? loadedAddress(source.uri) : loadable(source.uri)} : source

export const Image = memo(function Image({
  source,
  resizeMode = 'contain',
  defaultSource,
  isEndpoint,
  ...props
}: ImageProps) {
  return (
    <CachedImage
      testID="pureImage"
      accessibilityLabel={props.alt}
      {...props}
      source={completeSource(source, isEndpoint)}
      contentFit={FITS[resizeMode] ?? 'cover'}
      placeholder={defaultSource}
    />
  )
})
