/*
 * Works out the box of a product picture first, then uses it both for the requested address and
 * for the layout, so that the two agree.
 */
import {CommonImage} from '@/components/common/image'
import type {ImageProps} from '@/kit/image'
import {pictureUrl} from '@/utils/picture-url'
import {getBoxSize} from '@/utils/style'

interface Props extends ImageProps {
  src?: string | ImageProps['source']
  width?: number | undefined
  height?: number | undefined
  size?: number | undefined
}

const SIZE = 96

/** A picture that is requested in the size in which it is drawn. */
export function ProductImage({src, width, height, size, style, ...props}: Props) {
  const box = getBoxSize({width, height, size, style}, SIZE, SIZE)
  // Only a text is turned into a sized address. An empty one stays empty and becomes null below,
  // and a ready source is passed on as it is.
  const source = typeof src === 'string' ? src && {uri: pictureUrl({src, ...box})} : src
  return <CommonImage source={source || null} style={[box, style]} {...props} />
}
