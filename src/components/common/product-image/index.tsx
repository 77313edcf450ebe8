import {CommonImage} from '@/components/common/image'
import type {ImageProps} from '@/kit/image'
import {pictureUrl} from '@/utils/picture-url'
import {getBoxSize} from '@/utils/style'

interface Props extends ImageProps {
  /** An address, or a picture of the app. */
  src?: string | ImageProps['source']
  width?: number | undefined
  height?: number | undefined
  /** Width and height. The style may give them too. */
  size?: number | undefined
}

const SIZE = 96

/** A picture that is asked for in the size in which it is drawn. */
export function ProductImage({src, width, height, size, style, ...props}: Props) {
  const box = getBoxSize({width, height, size, style}, SIZE, SIZE)
  const source = typeof src === 'string' ? src && {uri: pictureUrl({src, ...box})} : src
  return <CommonImage source={source || null} style={[box, style]} {...props} />
}
